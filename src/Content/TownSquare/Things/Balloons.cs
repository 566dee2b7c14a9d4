/*
 * Builds one child object for each colour, so the length of the colour list alone sets how many
 * balloons there are. All share one mesh shape, tinted for each. The string is a line renderer
 * beside a BalloonOnString component on the same child.
 */
using static Content.Things.Placing;

namespace Content.TownSquare.Things;

/// <summary>A bunch of balloons on strings that all end in one knot.</summary>
static class Balloons
{
    static readonly Color[] colors =
        [Palette.Red, Palette.Yellow, Palette.Teal, Palette.Violet, Palette.Orange, Palette.Blue, Palette.Rose];

    static readonly Mesh mesh = Shapes.Combine(
        Shapes.Lathe(
            [new(0, 0.5f), new(0.12f, 0.475f), new(0.2f, 0.38f), new(0.215f, 0.27f),
             new(0.16f, 0.12f), new(0.03f, 0.01f), new(0, 0)], 12),
        Shapes.Cone(0.035f, 0.05f, 6).Moved(0, 0, 0));

    public static SceneObject Build()
    {
        var bunch = new SceneObject("Balloons");
        for (var i = 0; i < colors.Length; i++)
        {
            // The first balloon floats in the middle at 1.9, the others form a ring. Dividing by
            // one less than the count closes it: with seven colours, six stand 60 degrees apart,
            // alternately 1.75 and 1.55 high.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / (colors.Length - 1));
            var spread = i == 0 ? 0 : 0.38f;
            bunch.Children.Add(new SceneObject("Balloon")
            {
                Components =
                {
                    new MeshRenderer { mesh = mesh.Tinted(colors[i]) },
                    new LineRenderer
                    {
                        startWidth = 0.012f, endWidth = 0.012f, startColor = Palette.Chalk, endColor = Palette.Chalk,
                    },
                    new BalloonOnString(),
                },
            }.At(sin * spread, i == 0 ? 1.9f : 1.55f + i % 2 * 0.2f, cos * spread));
        }
        return bunch;
    }
}
