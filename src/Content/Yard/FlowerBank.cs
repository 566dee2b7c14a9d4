/*
 * Builds a grass wedge and a row of four flower boxes, which are laid onto the slope only once the
 * scene runs. Build gives the boxes and their places to AlignWithSurfaceMultiple, and
 * AlignsAtStart calls its Align on the first frame. The layer mask names only Ground, so the bank
 * needs both its collider and that layer.
 */
using KS;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Yard;

/// <summary>Grass beside a ramp, as steep as that. Boxes with flowers follow the slope.</summary>
static class FlowerBank
{
    /// <summary>
    /// Height also lifts the row to the level of the wedge's upper edge, so the two change
    /// together.
    /// </summary>
    const float Width = 1.9f, Height = 1.2f, Depth = 5.5f;

    public static SceneObject Build()
    {
        // Made before the tree, because the same four objects serve as children of the row and as
        // the transforms to align.
        SceneObject[] boxes = [FlowerBox(Palette.Red), FlowerBox(Palette.Yellow), FlowerBox(Palette.Violet), FlowerBox(Palette.Rose)];
        return new SceneObject("Flower bank")
        {
            Children =
            {
                new SceneObject("Bank")
                {
                    Layer = Layers.Ground,
                    Components =
                    {
                        new MeshRenderer { mesh = bank, isStatic = true }, new MeshCollider { mesh = bank },
                    },
                },
                new SceneObject("Row")
                {
                    Transform = { LocalPosition = new(0, Height, 0) },
                    Components =
                    {
                        new AlignWithSurfaceMultiple
                        {
                            // Transforms and poses both come from boxes, so their number and order
                            // agree. The places are z -1.9, -0.6, 0.7 and 2, within the bank's
                            // 2.75 either way.
                            transformsToAlign = [.. boxes.Select(static box => box.Transform)],
                            alignData = new() { basePoses = [.. boxes.Select(static (_, row) => new Vector3(0, 0, row * 1.3f - 1.9f))] },
                            layerMask = Layers.Mask(Layers.Ground), positionOntoSurface = true,
                        },
                        new AlignsAtStart(),
                    },
                    Children = { boxes },
                },
            },
        }.At(6.85f, 0, 8.25f);
    }

    static readonly Mesh bank = Shapes.Wedge(Width, Height, Depth).Standing().Tinted(Palette.Grass);

    static SceneObject FlowerBox(Color blossom) => new("Flower box")
    {
        Components =
        {
            new MeshRenderer { mesh = BoxMesh(blossom) }, new BoxCollider { center = new(0, 0.2f, 0), size = new(1.4f, 0.4f, 0.5f) },
        },
    };

    static Mesh BoxMesh(Color blossom) => Shapes.Combine(
        Box(Palette.Wood, 1.4f, 0.34f, 0.5f), Box(Palette.DarkWood, 1.44f, 0.06f, 0.54f, y: 0.28f),
        Box(Palette.Soil, 1.3f, 0.02f, 0.4f, y: 0.34f),
        Bush(0.17f, Palette.Leaf, 0.38f, 0).Row(5, 0.26f), Bush(0.08f, blossom, 0.54f, -0.08f).Row(5, 0.26f),
        Bush(0.07f, blossom, 0.5f, 0.1f).Row(5, 0.26f));

    /// <summary>
    /// Starts at x -0.52, so that five of them 0.26 apart end at 0.52.
    /// </summary>
    static Mesh Bush(float radius, Color color, float y, float z) =>
        Shapes.Sphere(radius, 7).Faceted().Moved(-0.52f, y, z).Tinted(color);
}
