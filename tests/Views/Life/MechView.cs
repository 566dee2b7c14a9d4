using App.AI;
using App.Traffic;
using Views.Effects;

namespace Views.Life;

/// <summary>A mech of the law drops from the sky near the hero, lands with a shock wave and comes for him.</summary>
public sealed class MechView : View
{
    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(3), Do(() => World.Find<AIMechSpawner>()!.SpawnRandomAI()), Look, Film("landing", 9, 0.33f), Look, Picture("down"), Wait(3),
        Look, Picture("later"),
    ];

    static void Look(Stage stage)
    {
        if (World.Find<MechAIController>().OrNull() is not { } mech)
            return;
        var yaw = mech.Transform.EulerAngles.Y;
        Watching.From(mech.Transform.Position with { Y = 0 } + Vector3.Transform(new(-9, 3.5f, 14), Maths.Euler(0, yaw)), yaw + 146, 2);
        stage.Play(0.02f);
    }
}
