using App.GUI;

namespace Views.Places;

public sealed class CasinoRouletteView : View
{
    public override string Scene => SceneNames.RouletteScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1),
        Picture("table"),
        Do(() => Show("Straight 17", "Split 17 20", "high32", "RED")),
        Picture("fields"),
        Do(() => World.FindByName("Betting view")!.Active = false),
        Do(() => World.FindByName("Cameras")!.Children[1].Active = true),
        Do(Throw),
        Film("throw", frames: 12, secondsBetween: 0.75f),
    ];

    static void Throw()
    {
        var (ball, start) = (World.FindByName("ball")!, World.FindByName("Start 2")!.Transform);
        var body = ball.Find<Body>()!;
        body.isKinematic = false;
        ball.Transform.SetPose(start.Position, start.Rotation);
        body.AddForce(start.Right * 13);
    }

    static void Show(params ReadOnlySpan<string> fields)
    {
        foreach (var field in fields)
            World.FindByName(field)!.Find<MeshRenderer>()!.Enabled = true;
    }
}
