using App;
using App.Core;

namespace Views.Effects;

/// <summary>A jump into the sea, seen from above and from below.</summary>
public sealed class DivingView : View
{
    static readonly Vector3 place = new(700, 12, 150);

    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Watch(place with { Y = 2 } + new Vector3(0, 0, -11), yaw: 0, pitch: 6),
        Do(Jump), Wait(1.2f), Film("above", 6, 0.12f),
        Watch(new(706, -4.5f, 143), yaw: -40, pitch: -8), Wait(0.5f), Picture("below"),
        Do(Jump), Wait(1.2f), Film("belowsplash", 4, 0.15f),
        Watch(new(706, -6, 170), yaw: 10, pitch: -5), Wait(0.5f), Picture("shore"),
    ];

    static Step Watch(Vector3 from, float yaw, float pitch) => Do(() => Watching.From(from, yaw, pitch));

    static void Jump() => World.Place(new SceneObject("Crate")
    {
        Tag = Tags.Breakable, Transform = { LocalPosition = place },
        Components =
        {
            new MeshRenderer { mesh = Shapes.Block(1, 1, 1), material = Palette.Wood }, new BoxCollider(), new Body { mass = 40 },
        },
    });
}
