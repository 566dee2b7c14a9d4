/*
 * Lays a thin pattern of coloured slabs over each pavement of the city layout, in two rows behind
 * the kerb. Each pavement becomes one mesh in its own coordinates, which its object puts in place
 * and stops drawing beyond SeenFrom. The slabs have no collider, so the ground below has to carry
 * whoever walks there.
 */
using Content.City.Plan;

namespace Content.City.Ground;

/// <summary>The slabs that pavements are laid with, no two neighbours quite of one colour.</summary>
static class PavementSlabs
{
    /// <summary>In metres. Farther away the ground below them looks the same.</summary>
    const float SeenFrom = 110;

    const float Length = 3;
    const int Rows = 2;

    public static SceneObject Build() => new("Pavements")
    {
        Children =
        {
            CityLayout.Pavements.Select(Pavement),
        },
    };

    static SceneObject Pavement(Pavement pavement)
    {
        var slabs = new MeshRenderer { mesh = Slabs(pavement), isStatic = true, castsShadow = false };
        return new("Pavement")
        {
            Layer = Layers.Ground,
            Transform = { LocalPosition = pavement.Strip.Origin },
            Components = { slabs, new LodGroup { levels = [new() { until = SeenFrom, renderers = [slabs] }] } },
        };
    }

    static Mesh Slabs(Pavement pavement)
    {
        var (builder, random) = (new MeshBuilder(), new Random(pavement.Seed));
        // The object already stands at the strip's origin; kept here too, it would shift the slabs
        // twice.
        var slabs = pavement.Strip with { Origin = Vector3.Zero };
        var color = GroundColors.Pavement(pavement.Borders);
        // Whole slabs, stretched to fit: 10 m gives 3 columns of 3.33 m. A pavement of 1.5 m or
        // less gets none.
        var columns = (int)MathF.Round(pavement.Length / Length);
        var (width, depth) = (pavement.Length / columns, (pavement.Width - BlockSlab.KerbWidth) / Rows);
        for (var column = 0; column < columns; column++)
            for (var row = 0; row < Rows; row++)
            {
                builder.Color = color.Darker(0.09f * random.NextSingle());
                var (x, z) = (column * width - pavement.Length / 2, BlockSlab.KerbWidth + row * depth);
                builder.Flat(slabs.Part(x, x + width, z, depth).Area, BlockSlab.Height);
            }
        return builder.Build("Pavement");
    }
}
