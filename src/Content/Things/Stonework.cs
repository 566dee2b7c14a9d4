/*
 * Builds walls, pillars, gates and slabs, each as a still mesh with a box collider from
 * Placing.Solid. The mesh methods make only what is seen, and PillarMesh can be used by itself
 * where no collider is wanted. Walls and the gate are far higher as colliders than they look,
 * whereas pillars and slabs are solid just to their visible height. Meshes are made anew on every
 * call.
 */
using static Content.Things.Placing;

namespace Content.Things;

/// <summary>Garden walls with what belongs to them. Everything stands on height 0 and looks towards -z.</summary>
static class Stonework
{
    /// <summary>Walls and gates are this high for things that fly. The eye sees over them.</summary>
    const float SolidHeight = 9;

    public static SceneObject Wall(float length) => Solid("Wall", WallMesh(length, 1.3f), new(length, SolidHeight, 0.5f));

    public static SceneObject Pillar(float height) => Solid("Pillar", PillarMesh(height), new(0.6f, height, 0.6f));

    /// <summary>Two wings of iron bars, closed.</summary>
    public static SceneObject Gate() => Solid("Gate", GateMesh(), new(7.4f, SolidHeight, 0.2f));

    public static SceneObject Slab(string name, float width, float height, float depth) => Solid(name,
        Shapes.Block(width, height, depth, 0.04f).Standing().Graded(Palette.Plaster.Darker(0.2f), Palette.Plaster),
        new(width, height, depth));

    /// <summary>
    /// The cap is 0.2 thick and centred 0.1 below the top, so the pillar ends exactly at the given
    /// height, as its collider does.
    /// </summary>
    public static Mesh PillarMesh(float height) => Shapes.Combine(
        Shapes.Block(0.62f, 0.3f, 0.62f, 0.04f).Standing().Tinted(Palette.Stone.Lighter(0.25f)),
        Shapes.Block(0.46f, height, 0.46f, 0.05f).Standing().Tinted(Palette.Plaster),
        Shapes.Block(0.62f, 0.2f, 0.62f, 0.04f).Moved(0, height - 0.1f, 0).Tinted(Palette.Chalk));

    static Mesh WallMesh(float length, float height) => Shapes.Combine(
        Shapes.Block(length, height, 0.4f, 0.03f).Standing().Graded(Palette.Plaster.Darker(0.16f), Palette.Plaster.Lighter(0.2f)),
        Shapes.Block(length, 0.14f, 0.6f, 0.04f).Moved(0, height, 0).Tinted(Palette.Terracotta));

    static Mesh GateMesh()
    {
        var bars = new List<Mesh>
        {
            Shapes.Box(7.4f, 0.06f, 0.05f).Moved(0, 0.25f, 0),
            Shapes.Box(7.4f, 0.06f, 0.05f).Moved(0, 1.5f, 0),
        };
        for (var bar = 0; bar < 30; bar++)
        {
            // Thirty bars, 0.25 apart, run from -3.625 to 3.625 and so stay within the rails,
            // which end at 3.7. Spacing and number must change together.
            var x = bar * 0.25f - 3.625f;
            // An arch: about 1.9 in the middle and 1.56 at the ends. Even the shortest bar, raised
            // by 0.1, passes the upper rail at 1.5.
            var height = 1.55f + 0.35f * MathF.Cos(x / 3.7f * MathF.PI / 2);
            bars.Add(Shapes.Box(0.045f, height, 0.045f).Standing().Moved(x, 0.1f, 0));
            bars.Add(Shapes.Cone(0.05f, 0.14f, 5).Moved(x, height + 0.15f, 0));
        }
        return Shapes.Combine([.. bars]).Tinted(Palette.Slate);
    }
}
