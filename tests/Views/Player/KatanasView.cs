using App;
using App.Core;

namespace Views.Player;

/// <summary>The hero with katanas of her own, from the side: how she draws them, cuts, runs on and puts them back.</summary>
public sealed class KatanasView : View
{
    public override string Scene => "ProvingGround";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), Do(Choose), Do(Companion.Begin), Put(new(0, 0, -100)), Wait(1), Do(Oppose), Wait(0.3f),
        Press(Key.MouseLeft, 0.05f), Film("cut", 12, 0.1f), Hold(Key.S), Wait(0.5f), Film("run", 4, 0.12f), Release(Key.S), Wait(0.4f),
        Picture("drawn"), Wait(5), Picture("carried"),
    ];

    static void Choose()
    {
        World.FindByTag(Tags.Player)!.DestroyNow();
        ServiceLocator.GetPlayerModel().SetPlayer(Resources.Load<SceneObject>("Player/Heron")!.Instantiate());
    }

    static void Oppose() => Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(
        World.FindByTag(Tags.Player)!.Transform.TransformPoint(new(0, 0, 1.4f)), Maths.Euler(0, 180));
}
