/*
 * Has the hero punch one gangster down, then brings in four more, kills them at once and walks him
 * forward over what they leave. Meet, Call and Fell all measure from where the hero stands at that
 * moment, so he is not moved by a key until the last of them has run.
 */
using App;
using App.Core;
using App.Spawn;
using App.Util;

namespace Views.Effects;

/// <summary>The hero beats a gangster to death with his fists and walks over what is left lying.</summary>
public sealed class SpoilsView : View
{
    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), Uncalled, Do(Meet), Hold(Key.MouseLeft), Film("death", 9, 0.25f), Release(Key.MouseLeft),
        Do(Call), Wait(0.6f), Do(Fell), Wait(1.5f), Picture("left"),
        Hold(Key.W), Wait(1), Release(Key.W), Film("finds", 2, 0.3f),
    ];

    /// <summary>
    /// The foe stands 1.3 ahead, turned by 180 degrees to face the hero, with his maximum health
    /// set to 40.
    /// </summary>
    static void Meet()
    {
        var hero = World.FindByTag(Tags.Player)!.Transform;
        var foe = Gangster(hero.Position + hero.Forward * 1.3f, hero.Rotation * Maths.Euler(0, 180));
        foe.Find<Health>()!.maxHealth = 40;
    }

    /// <summary>His friends, so that chance surely leaves something.</summary>
    static void Call()
    {
        // They stand 4 ahead at -2.4, -0.8, 0.8 and 2.4 to the side.
        var hero = World.FindByTag(Tags.Player)!.Transform;
        for (var i = 0; i < 4; i++)
            Gangster(hero.TransformPoint(new(i * 1.6f - 2.4f, 0, 4)), hero.Rotation).Find<Resetor>()!.ResetStates();
    }

    /// <summary>
    /// The outer friends are about 4.7 away, well within 8; anybody else with Health that near dies
    /// too, except the hero.
    /// </summary>
    static void Fell()
    {
        var hero = World.FindByTag(Tags.Player)!;
        foreach (var health in World.FindAll<Health>())
            if (health.Object != hero && Vector3.Distance(health.Transform.Position, hero.Transform.Position) < 8)
                health.Kill(DamageTypes.Punch, hero);
    }

    static SceneObject Gangster(Vector3 at, Quaternion facing) => Resources.Load<SceneObject>("Citizens/Gangster")!.Instantiate(at, facing);
}
