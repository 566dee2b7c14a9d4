using Content.Vehicles.Bodywork;
using static Content.Things.Placing;

namespace Content.Vehicles.Assembly;

/// <summary>Words on vehicles.</summary>
static class Lettered
{
    /// <summary>Once on each side; the place is the right one's.</summary>
    /// <param name="lean">Degrees that the side leans inwards.</param>
    public static SceneObject OnSides(string text, float width, Vector3 at, float lean = 0)
    {
        return new(text) { Children = { Side(at, -90), Side(at with { X = -at.X }, 90) } };

        SceneObject Side(Vector3 place, float yaw)
        {
            var board = Board(text, width, Lettering.OnPaint);
            board.Transform.SetLocalPose(place, Maths.Euler(lean, yaw));
            return board;
        }
    }

    /// <summary>A box on the roof that shines to the front and to the rear.</summary>
    public static SceneObject Sign(string text, float width, Vector3 at) => new SceneObject(text)
    {
        Components =
        {
            new MeshRenderer
            {
                mesh = Shapes.Block(width + 0.06f, width / 4 + 0.05f, 0.14f, 0.03f).Moved(0, width / 8, 0).Tinted(Palette.Ink),
                material = Paintwork.Trim,
            },
        },
        Children = { Board(text, width).At(0, 0, -0.075f), Board(text, width).At(0, 0, 0.075f, yaw: 180) },
    }.At(at);

    static SceneObject Board(string text, float width, Material? material = null) => new("Letters")
    {
        Components =
        {
            new MeshRenderer { mesh = Lettering.Word(text, width), material = material ?? Lettering.Material, castsShadow = false }
        },
    };
}
