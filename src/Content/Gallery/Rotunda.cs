/*
 * Builds the rotunda scene: a two-step stage on a round floor in a lake, twelve columns under a
 * ring, and hills far off. Build places the shared meshes below around the middle, adds lamps, and
 * hangs in the volume from Solidity. Heights count from the floor's top at y = 0, so stage,
 * columns and lines rest on the same level.
 */
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Gallery;

/// <summary>A stage in the middle of a ring of columns that carry nothing but the sky.</summary>
static class Rotunda
{
    /// <summary>In metres.</summary>
    public const float StageHeight = 0.7f;

    /// <summary>
    /// Stage, Columns and Floor are radii from the middle; ColumnHeight is also where the ring
    /// begins.
    /// </summary>
    const float Stage = 2.6f, Columns = 10, ColumnHeight = 6.2f, Floor = 13;

    const int Count = 12;

    /// <summary>
    /// Stays above the meshes that use it: static fields are set from top to bottom, and below them
    /// it would still be a default colour.
    /// </summary>
    static readonly Color stone = Color.Lerp(Palette.Slate, Palette.Violet, 0.3f);

    static readonly Material polished = new() { Name = "Polished stone", gloss = 0.45f };

    static readonly Material lake = new() { Name = "Lake", color = Palette.Sea.Darker(0.65f), gloss = 0.9f };

    public static SceneObject Build()
    {
        var hall = new SceneObject("Rotunda")
        {
            Children =
            {
                Ground(), Solid("Stage", stage, new(Stage * 1.7f, StageHeight, Stage * 1.7f)).Coated(polished).Climbable(),
                Shining("Lines", lines),
                Scenery("Ring",
                    Shapes.Pipe(Columns + 0.7f, Columns - 0.7f, 0.7f, Count * 4).Moved(0, ColumnHeight + 0.35f, 0).Tinted(stone)),
                Scenery("Hills", hills).Unshading(),
            },
        };
        for (var number = 0; number < Count; number++)
        {
            // The half step puts columns at 15, 45, 75 degrees and so on, which leaves a gap, not
            // a column, on the x and z axes. Sine goes to x and cosine to z, so angle 0 looks
            // along z.
            var (sin, cos) = MathF.SinCos((number + 0.5f) * MathF.Tau / Count);
            hall.Children.Add(Solid("Column", column, new(1, ColumnHeight, 1)).With(Shining("Rings", rings))
                .At(sin * Columns, 0, cos * Columns));
            // Numbers 0, 3, 6 and 9 get a lamp, a quarter turn apart and 1.2 m nearer the middle
            // than their column.
            if (number % 3 == 0)
                hall.Children.Add(
                    Lamp("Lamp", Palette.Gold, range: 9, intensity: 0.7f).At(sin * (Columns - 1.2f), 1.4f, cos * (Columns - 1.2f)));
        }
        return hall.With(Solidity()).With(Lamp("Light for the stage", Palette.Haze, range: 9, intensity: 0.9f).At(0, ColumnHeight, 0));
    }

    /// <summary>
    /// Pieces that fly bounce off the columns. From outside, where these would push the camera in, nothing is in the way.
    /// </summary>
    static SceneObject Solidity()
    {
        // The outer box is 21 m wide: twice the radius of 10, plus half a metre on both sides for
        // a column's 1 m collider. The inner one is 17 m wide.
        var size = new Vector3(Columns * 2 + 1, 12, Columns * 2 + 1);
        var inside = new Vector3(Columns * 2 - 3, 12, Columns * 2 - 3);
        return new SceneObject("Solid from inside")
        {
            Layer = Layers.IgnoreRaycast,
            Components = { new BoxCollider { size = inside, isTrigger = true }, new MasterColliderCuller { Extends = size, cache = 40 } },
        }.At(0, size.Y / 2 + 0.1f, 0);
    }

    /// <summary>
    /// The collider is 1 m thick and centred at -0.5, so its top is at 0, level with the floor. The
    /// mosaic lies 12 mm higher, or the two surfaces would flicker through each other.
    /// </summary>
    static SceneObject Ground() => new("Ground")
    {
        Layer = Layers.Ground,
        Components = { new BoxCollider { center = new(0, -0.5f, 0), size = new(400, 1, 400) } },
        Children =
        {
            Flat("Lake", Shapes.Plane(800, 800, 8).Moved(0, -0.5f, 0)).Coated(lake),
            Scenery("Floor", Post(stone.Darker(0.3f), Floor + 0.6f, 0.5f, 0, -0.5f, sides: 48, top: Floor)).Coated(polished),
            Flat("Mosaic", Paving.Mosaic(Stage + 0.9f, 0.5f, 3)).Coated(polished).At(0, 0.012f, 0),
        },
    };

    static readonly Mesh stage = Shapes.Combine(
        Post(stone, Stage + 0.4f, StageHeight / 2, sides: 48), Post(stone.Lighter(0.12f), Stage, StageHeight, sides: 48));

    /// <summary>
    /// The first two pipes overlap the edges of the steps and stand out by 2 cm: the lower step has
    /// a radius of 3 m, its line reaches from 2.9 to 3.02. They have to follow the radii in the
    /// stage mesh.
    /// </summary>
    static readonly Mesh lines = Shapes.Combine(
        Shapes.Pipe(Stage + 0.42f, Stage + 0.3f, 0.04f, 48).Moved(0, StageHeight / 2, 0),
        Shapes.Pipe(Stage + 0.02f, Stage - 0.1f, 0.04f, 48).Moved(0, StageHeight, 0),
        Shapes.Pipe(Floor - 0.5f, Floor - 0.62f, 0.03f, 48)).Tinted(Palette.Gold);

    static readonly Mesh column = Shapes.Combine(
        Shapes.Block(1.1f, 0.5f, 1.1f, 0.06f).Standing().Tinted(stone),
        Shapes.Cylinder(0.36f, ColumnHeight, 14).Standing().Tinted(stone.Lighter(0.12f)),
        Shapes.Block(1, 0.3f, 1, 0.05f).Moved(0, ColumnHeight - 0.15f, 0).Tinted(stone));

    /// <summary>
    /// The shaft's radius is 0.36, so these sit 6 cm deep in it and stand out as far.
    /// </summary>
    static readonly Mesh rings = Shapes.Combine(
        Shapes.Pipe(0.42f, 0.3f, 0.06f, 14).Moved(0, 0.75f, 0), Shapes.Pipe(0.42f, 0.3f, 0.06f, 14).Moved(0, 5.5f, 0))
        .Tinted(Palette.Orange.Lighter(0.25f));

    /// <summary>
    /// Flattened spheres, sunk by 4 m. A radius of 80 scaled by 0.5 rises 40 m, of which 36 show
    /// above the floor's level. Seeds by number keep the skyline the same between runs.
    /// </summary>
    static readonly Mesh hills = Shapes.Combine([.. Enumerable.Range(0, 14).Select(static number =>
    {
        var random = new Random(number);
        var (sin, cos) = MathF.SinCos(number * MathF.Tau / 14);
        var (away, radius) = (random.Between(150, 210), random.Between(50, 80));
        return Shapes.Sphere(radius, 12).Scaled(1, random.Between(0.25f, 0.5f), 1).Moved(sin * away, -4, cos * away)
            .Tinted(Palette.Pine.Darker(0.45f));
    })]);
}
