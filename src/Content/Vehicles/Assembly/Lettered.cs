using Content.Vehicles.Bodywork;
using static Content.Things.Placing;

namespace Content.Vehicles.Assembly;

/// <summary>Words on vehicles.</summary>
static class Lettered
{
    /// <summary>Once on each side; the place is the right one's.</summary>
    public static SceneObject OnSides(string text, float width, Vector3 at) => new(text)
    {
        Children = { Board(text, width).At(at, yaw: -90), Board(text, width).At(at with { X = -at.X }, yaw: 90) },
    };

    /// <summary>A box on the roof that shines to the front and to the rear.</summary>
    public static SceneObject Sign(string text, float width, Vector3 at) => new SceneObject(text)
    {
        Components =
        {
            new MeshRenderer
            {
                mesh = Shapes.Block(width + 0.06f, width / 4 + 0.05f, 0.14f, 0.03f).Moved(0, width / 8, 0).Tinted(Palette.Ink), material = Paintwork.Trim,
            },
        },
        Children = { Board(text, width).At(0, 0, -0.075f), Board(text, width).At(0, 0, 0.075f, yaw: 180) },
    }.At(at);

    static SceneObject Board(string text, float width) => new("Letters")
    {
        Components = { new MeshRenderer { mesh = Lettering.Word(text, width), material = Lettering.Material, castsShadow = false } },
    };
}
