/*
 * Builds one mesh of coloured flags and the line they hang from, slot by slot along the given
 * length.
 */
using static Content.Things.Placing;

namespace Content.Things;

/// <summary>Little flags on a line that sags between its ends.</summary>
static class Bunting
{
    public static SceneObject Build(float length) => Scenery("Flags", Model(length));

    static Mesh Model(float length)
    {
        Color[] colors = [Palette.Red, Palette.Yellow, Palette.Teal, Palette.Chalk, Palette.Orange];
        var builder = new MeshBuilder();
        // Rounded down, so slots are at least 0.55 wide: a length of 5 gives 9 flags. Below 0.55
        // there is neither flag nor line.
        var flags = (int)(length / 0.55f);
        // A parabola with its lowest point at the origin; the ends of a line of 10 are 0.8 higher.
        Vector3 On(float part) => new((part - 0.5f) * length, (part - 0.5f) * (part - 0.5f) * length * 0.32f, 0);
        for (var flag = 0; flag < flags; flag++)
        {
            var (from, to) = (On((flag + 0.15f) / flags), On((flag + 0.85f) / flags));
            var tip = (from + to) / 2 - new Vector3(0, 0.42f, 0);
            builder.Color = colors[flag % colors.Length];
            // Wound both ways, so that the flag has a face on either side.
            builder.Triangle(from, to, tip).Triangle(from, tip, to);
            builder.Color = Palette.Chalk;
            var (left, right, thick) = (On((float)flag / flags), On((flag + 1f) / flags), new Vector3(0, 0.025f, 0));
            builder.Quad(left, left + thick, right + thick, right).Quad(right, right + thick, left + thick, left);
        }
        return builder.Build("Bunting");
    }
}
