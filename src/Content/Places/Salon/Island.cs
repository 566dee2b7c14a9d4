using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.Salon;

/// <summary>A round sofa about a palm, in the middle of everything.</summary>
static class Island
{
    const float Radius = 1.05f;

    public static SceneObject Build() =>
        Shaped("Island", sofa).Coated(SalonRoom.Polished).With(Scenery("Palm", palm).At(0, 0.9f, 0));

    static readonly Mesh sofa = Shapes.Combine(
        Shapes.Lathe(
            [new(0.5f, 0.98f), new(0.56f, 0.94f), new(0.6f, 0.5f), new(Radius - 0.06f, 0.48f), new(Radius, 0.42f),
             new(Radius, 0.3f), new(Radius - 0.05f, 0.26f)], 28).Tinted(Palette.Violet.Lighter(0.12f)),
        Shapes.Lathe([new(Radius - 0.08f, 0.28f), new(Radius - 0.08f, 0)], 28).Tinted(Palette.Wood),
        Shapes.Lathe([new(0, 0.9f), new(0.36f, 0.9f), new(0.42f, 1.02f), new(0.5f, 1.02f), new(0.5f, 0.9f)], 20)
            .Tinted(Palette.Gold));

    static readonly Mesh palm = Palm();

    static Mesh Palm()
    {
        var parts = new List<Mesh> { Trunk(Palette.Bark, 0.06f, 0.9f, 0.04f, 7) };
        for (var leaf = 0; leaf < 13; leaf++)
            parts.Add(Frond(leaf % 3 * 22 + 8).Turned(yaw: leaf * 137.5f).Moved(0, 0.88f, 0));
        return Shapes.Combine([.. parts]).Yielding();
    }

    /// <summary>Rises and hangs over towards z, in a few straight pieces.</summary>
    static Mesh Frond(float lean)
    {
        const int Pieces = 5;
        var builder = new MeshBuilder();
        var (at, left, right) = (Vector3.Zero, Vector3.Zero, Vector3.Zero);
        for (var i = 1; i <= Pieces; i++)
        {
            var (sin, cos) = MathF.SinCos((lean + i * 17) * Maths.DegreesToRadians);
            at += new Vector3(0, cos, sin) * 0.19f;
            var side = new Vector3(0.085f * MathF.Sin(i * MathF.PI / Pieces), 0.03f * MathF.Sin(i * MathF.PI / Pieces), 0);
            var (nextLeft, nextRight) = (at - side with { Y = -side.Y }, at + side);
            builder.Color = Color.Lerp(Palette.Leaf.Darker(0.2f), Palette.Leaf.Lighter(0.15f), (float)i / Pieces);
            builder.Quad(left, nextLeft, nextRight, right).Quad(right, nextRight, nextLeft, left);
            (left, right) = (nextLeft, nextRight);
        }
        return builder.Build("Frond");
    }
}
