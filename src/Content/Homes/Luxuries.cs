/*
 * Builds large pieces of furniture from simple tinted shapes, with y 0 as the floor. Each method
 * stands alone: it merges its shapes into one mesh and hands that to Solid or Tall with a name and
 * a size. Whatever one mesh and one size cannot express is chained on afterwards, such as a second
 * collider for an L-shaped piece, a place to rest, a glowing child or a separate table. The
 * methods share only the three colours, and the positions are plain numbers that depend on one
 * another, so moving one part usually means moving its neighbours.
 */
using static Content.Homes.Furniture;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Homes;

/// <summary>Furniture that nobody needs and everybody wants. It stands with its back to a wall and looks along z.</summary>
static class Luxuries
{
    /// <summary>
    /// Several pieces use these, so a change here shows in more than one. The piano lightens
    /// lacquer once more for its lid, which would otherwise merge with the body.
    /// </summary>
    static readonly Color wood = Palette.DarkWood, linen = Palette.Chalk, lacquer = Palette.Ink.Lighter(0.06f);

    /// <summary>With posts and a roof of cloth.</summary>
    [Template("Furniture/grandBed")]
    static SceneObject GrandBed()
    {
        // The layers overlap a little, so no gap shows: the mattress reaches from 0.26 to 0.5, and
        // the blanket from 0.42 to 0.52. The cloth of the roof lies at 2.27, which is the height
        // of the rails, 2.2, plus their thickness of 0.07.
        var parts = new List<Mesh>
        {
            Box(wood, 2.1f, 0.3f, 2.2f), Shapes.Block(2, 0.24f, 2.1f, 0.07f).Moved(0, 0.38f, 0).Tinted(linen),
            Shapes.Block(2.06f, 0.1f, 1.3f, 0.04f).Moved(0, 0.47f, 0.4f).Tinted(Palette.Teal),
            Box(Palette.Gold, 2.07f, 0.02f, 0.14f, 0, 0.515f, -0.16f),
            Shapes.Block(2.1f, 0.9f, 0.14f, 0.06f).Moved(0, 0.8f, -1.08f).Tinted(Palette.Rose),
            Box(wood, 2.2f, 0.07f, 0.07f, 0, 2.2f, -1.08f), Box(wood, 2.2f, 0.07f, 0.07f, 0, 2.2f, 1.08f),
            Box(wood, 0.07f, 0.07f, 2.2f, -1.06f, 2.2f), Box(wood, 0.07f, 0.07f, 2.2f, 1.06f, 2.2f),
            Box(linen.Darker(0.04f), 2.1f, 0.02f, 2.2f, 0, 2.27f),
        };
        // Both long sides are alike, so x serves as position and as sign.
        foreach (var x in (ReadOnlySpan<float>)[-1.06f, 1.06f])
        {
            // The posts are 2.25 high and so end inside the rails, which begin at 2.2.
            parts.AddRange([Box(wood, 0.08f, 2.25f, 0.08f, x, 0, -1.08f), Box(wood, 0.08f, 2.25f, 0.08f, x, 0, 1.08f)]);
            // The factor 0.47 brings the pillows inwards to about 0.5 either side of the middle.
            // At a width of 0.75 that leaves a gap of about 0.25 between them.
            parts.AddRange([Box(linen, 0.05f, 2, 0.3f, x, 0.2f, -0.85f),
                Shapes.Block(0.75f, 0.16f, 0.4f, 0.06f).Moved(x * 0.47f, 0.56f, -0.75f).Tinted(linen.Darker(0.05f))]);
        }
        // The height given is 0.5, that of the mattress, although the mesh goes up to the roof.
        return Tall("Four-poster bed", Shapes.Combine([.. parts]), new(2.1f, 0.5f, 2.2f)).Resting(RestType.LieDown, 0, 0, 0, isHome: true);
    }

    /// <summary>Goes around a corner, on the left as one sits.</summary>
    [Template("Furniture/cornerCouch")]
    static SceneObject CornerCouch()
    {
        var cloth = Palette.Sand.Lighter(0.3f);
        // The size covers only the long part, whose depth ends at z 0.475. The added collider
        // continues from z 0.5 to 1.9 under the side part, so the inner corner stays open, and
        // there the low table stands. If the side part moves, its collider has to follow.
        return Solid("Corner couch", Shapes.Combine(
                Box(wood, 3.4f, 0.1f, 1, y: 0.04f), Box(wood, 1, 0.1f, 1.5f, 1.2f, 0.04f, 1.2f),
                Shapes.Block(1.12f, 0.34f, 0.95f, 0.07f).Moved(-1.12f, 0.3f, 0).Tinted(cloth),
                Shapes.Block(1.12f, 0.34f, 0.95f, 0.07f).Tinted(cloth).Moved(0, 0.3f, 0),
                Shapes.Block(1.1f, 0.34f, 2.4f, 0.07f).Moved(1.14f, 0.3f, 0.72f).Tinted(cloth),
                Shapes.Block(3.4f, 0.6f, 0.24f, 0.09f).Moved(0, 0.62f, -0.42f).Tinted(cloth.Darker(0.05f)),
                Shapes.Block(0.24f, 0.6f, 2.4f, 0.09f).Moved(1.62f, 0.56f, 0.7f).Tinted(cloth.Darker(0.05f)),
                Shapes.Block(0.24f, 0.5f, 0.95f, 0.08f).Moved(-1.66f, 0.38f, 0).Tinted(cloth.Darker(0.05f)),
                Cushion(Palette.Teal, -1.2f), Cushion(Palette.Orange, -0.75f), Cushion(Palette.Yellow, 1.05f)), new(3.4f, 0.46f, 0.95f))
            .With(new BoxCollider { center = new(1.14f, 0.23f, 1.2f), size = new(1.1f, 0.46f, 1.4f) })
            .Resting(RestType.SitDown, -0.2f, 0, 0.45f, isHome: true)
            .With(Solid("Low table", Shapes.Combine(Shapes.Cylinder(0.62f, 0.05f, 24).Moved(0, 0.38f, 0).Tinted(linen),
                Post(Palette.Gold, 0.06f, 0.36f, sides: 10),
                Shapes.Cylinder(0.3f, 0.03f, 16).Moved(0, 0.02f, 0).Tinted(Palette.Gold),
                Post(Palette.Blue, 0.07f, 0.2f, 0.1f, 0.4f, top: 0.1f, sides: 8),
                Shapes.Sphere(0.15f, 6).Faceted().Moved(0.1f, 0.7f, 0).Tinted(Palette.Rose)), new(1, 0.4f, 1)).At(-0.6f, 0, 1.6f));

        // Tilted before it is moved, so it leans back around its own middle. After the move, the
        // turn would swing it around the origin of the couch.
        static Mesh Cushion(Color color, float x) =>
            Shapes.Block(0.42f, 0.38f, 0.15f, 0.06f).Turned(pitch: -16).Moved(x, 0.66f, -0.22f).Tinted(color);
    }

    /// <summary>With stools, and fruit.</summary>
    [Template("Furniture/kitchenIsland")]
    static SceneObject KitchenIsland() => Solid("Kitchen island", Shapes.Combine(
        Box(Palette.Teal.Darker(0.1f), 2.4f, 0.86f, 0.7f, z: -0.1f),
        Shapes.Block(2.7f, 0.07f, 1.05f, 0.02f).Moved(0, 0.9f, 0.05f).Tinted(linen),
        Post(Palette.Wood, 0.14f, 0.09f, -0.7f, 0.93f, 0.1f, 14, 0.22f),
        Shapes.Sphere(0.08f, 8).Row(3, 0.13f).Moved(-0.83f, 1.04f, 0.1f).Tinted(Palette.Orange),
        Shapes.Sphere(0.08f, 8).Moved(-0.7f, 1.13f, 0.08f).Tinted(Palette.Green), Post(Palette.Haze, 0.05f, 0.3f, 0.8f, 0.93f, 0, 8, 0.03f),
        Shapes.Combine(Post(Palette.Steel, 0.03f, 0.62f, sides: 6), Shapes.Cylinder(0.2f, 0.03f, 14).Tinted(Palette.Steel),
            Shapes.Cylinder(0.19f, 0.07f, 14).Moved(0, 0.65f, 0).Tinted(Palette.Terracotta))
            .Row(3, 0.8f).Moved(-0.8f, 0, 0.85f)), new(2.7f, 0.93f, 1));

    /// <summary>
    /// What glows is gathered apart from the cabinet, because it becomes a child of its own, made
    /// by Glowing.
    /// </summary>
    [Template("Furniture/aquarium")]
    static SceneObject Aquarium()
    {
        Color[] scales = [Palette.Orange, Palette.Yellow, Palette.Red, Palette.Violet.Lighter(0.3f), Palette.Chalk];
        // The water fills the space from 0.78 to 1.58, between the cabinet and the lid. The sand
        // is 0.01 wider and deeper than the water, so that their faces do not lie in one plane and
        // flicker. The plants stand just before the front face at z 0.21.
        var water = new List<Mesh>
        {
            Box(Palette.Sea.Lighter(0.25f), 1.76f, 0.8f, 0.42f, y: 0.78f), Box(Palette.Sand, 1.77f, 0.09f, 0.43f, y: 0.78f),
            Box(Palette.Leaf, 0.05f, 0.5f, 0.01f, -0.7f, 0.8f, 0.216f), Box(Palette.Green, 0.05f, 0.38f, 0.01f, -0.62f, 0.8f, 0.218f),
            Box(Palette.Leaf, 0.05f, 0.44f, 0.01f, 0.6f, 0.8f, 0.216f),
            Shapes.Sphere(0.11f, 6).Faceted().Moved(0.28f, 0.88f, 0.19f).Tinted(Palette.Rose),
        };
        for (var fish = 0; fish < 7; fish++)
        {
            // The tip of the tail, at -0.08, lies within the flattened body, which reaches to
            // -0.105, so the two look joined.
            var body = Shapes.Combine(Shapes.Sphere(0.075f, 8).Scaled(1.4f, 0.8f, 0.3f),
                Shapes.Extrusion([new(-0.17f, -0.06f), new(-0.17f, 0.06f), new(-0.08f, 0)], 0.02f));
            // Odd fish swim the other way. The heights come from fish * 3 % 5, which gives 0, 3,
            // 1, 4, 2, 0, 3, so neighbours differ without chance: fish 1 is at 0.96 + 3 * 0.12 =
            // 1.32. At z 0.215 the bodies stick half out of the front of the water. The colours
            // start again with the sixth fish.
            water.Add(body.Turned(yaw: fish % 2 * 180).Moved(fish * 0.235f - 0.7f, 0.96f + fish * 3 % 5 * 0.12f, 0.215f)
                .Tinted(scales[fish % scales.Length]));
        }
        return Tall("Aquarium", Shapes.Combine(Box(wood, 1.9f, 0.74f, 0.5f), Box(wood, 1.9f, 0.12f, 0.5f, y: 1.58f),
            Box(Palette.Gold, 0.3f, 0.03f, 0.02f, -0.45f, 0.4f, 0.25f),
            Box(Palette.Gold, 0.3f, 0.03f, 0.02f, 0.45f, 0.4f, 0.25f)), new(1.9f, 1.7f, 0.5f))
                .With(Glowing("Water", Shapes.Combine([.. water])));
    }

    /// <summary>
    /// The player sits on the side of positive z; the tail of the body runs towards negative z.
    /// </summary>
    [Template("Furniture/piano")]
    static SceneObject Piano()
    {
        // Seen from above: x is the width, and y the distance from the keyboard. The long straight
        // side is at x -0.78, and the lid needs it there as its hinge.
        Vector2[] outline = [new(-0.78f, 0), new(-0.78f, 1.1f), new(-0.6f, 1.75f), new(-0.2f, 1.9f), new(0.1f, 1.6f), new(0.3f, 1.1f),
            new(0.78f, 0.75f), new(0.78f, 0)];
        // The turn lays the outline flat, so that its y becomes negative z and the extrusion
        // becomes the height.
        var body = Shapes.Extrusion(outline, 0.3f).Turned(pitch: -90).Standing();
        // To open around its long side, the lid is first moved until that side lies at x 0, then
        // rolled, then moved back and up to 0.98, just above the body, which ends at 0.96. The
        // shift of 0.78 must match the outline in both moves.
        var lid = Shapes.Extrusion(outline, 0.03f).Turned(pitch: -90).Moved(0.78f, 0, 0).Turned(roll: 32).Moved(-0.78f, 0.98f, 0);
        // The 26 dark keys are 0.052 apart, so they span 25 * 0.052 = 1.3 and start at -0.65 to be
        // centred. The second collider covers the narrow tail and is shifted to the left, since
        // the right side curves away.
        return Tall("Grand piano", Shapes.Combine(body.Moved(0, 0.66f, 0).Tinted(lacquer), lid.Tinted(lacquer.Lighter(0.06f)),
            Beam(Palette.Gold, new(0.4f, 0.96f, -1), new(0.25f, 1.55f, -1), 0.02f),
            Box(lacquer, 1.56f, 0.16f, 0.3f, y: 0.66f, z: 0.14f), Box(linen, 1.36f, 0.03f, 0.17f, y: 0.82f, z: 0.18f),
            Box(lacquer, 0.018f, 0.025f, 0.1f).Row(26, 0.052f).Moved(-0.65f, 0.845f, 0.15f),
            Box(linen, 0.5f, 0.32f, 0.02f).Turned(pitch: -14).Moved(0, 0.98f, -0.08f),
            Post(lacquer, 0.05f, 0.66f, -0.6f, 0, -0.1f, 8), Post(lacquer, 0.05f, 0.66f, 0.6f, 0, -0.1f, 8),
            Post(lacquer, 0.05f, 0.66f, -0.35f, 0, -1.5f, 8),
            Shapes.Block(0.7f, 0.1f, 0.36f, 0.03f).Moved(0, 0.46f, 0.75f).Tinted(Palette.Red.Darker(0.2f)),
            Box(lacquer, 0.05f, 0.42f, 0.3f, -0.28f, 0, 0.75f), Box(lacquer, 0.05f, 0.42f, 0.3f, 0.28f, 0, 0.75f)),
            new(1.5f, 0.95f, 1)).With(new BoxCollider { center = new(-0.25f, 0.47f, -1.1f), size = new(1, 0.95f, 1.4f) });
    }

    [Template("Furniture/billiards")]
    static SceneObject Billiards()
    {
        // One colour for each ball of the triangle, 1 + 2 + 3 = 6. A fourth row would read past
        // the end.
        Color[] balls = [Palette.Yellow, Palette.Blue, Palette.Red, Palette.Violet, Palette.Orange, Palette.Green];
        // The cloth ends at 0.81 + 0.03 = 0.84, so a ball with a radius of 0.035 has its middle at
        // 0.875. The cue stops 0.08 short of the middle of the white ball.
        var parts = new List<Mesh>
        {
            Box(wood, 2.5f, 0.24f, 1.4f, y: 0.58f), Box(Palette.Green.Darker(0.15f), 2.2f, 0.03f, 1.1f, y: 0.81f),
            Box(wood.Lighter(0.1f), 2.5f, 0.09f, 0.15f, 0, 0.8f, -0.63f), Box(wood.Lighter(0.1f), 2.5f, 0.09f, 0.15f, 0, 0.8f, 0.63f),
            Box(wood.Lighter(0.1f), 0.15f, 0.09f, 1.4f, -1.18f, 0.8f), Box(wood.Lighter(0.1f), 0.15f, 0.09f, 1.4f, 1.18f, 0.8f),
            Shapes.Sphere(0.035f, 8).Moved(-0.6f, 0.875f, 0.1f).Tinted(linen),
            Beam(Palette.Wood, new(-1.5f, 0.95f, 0.3f), new(-0.68f, 0.88f, 0.11f), 0.025f),
        };
        // The legs are 0.6 high and the table begins at 0.58, so they reach into it.
        foreach (var x in (ReadOnlySpan<float>)[-1.05f, 1.05f])
            foreach (var z in (ReadOnlySpan<float>)[-0.5f, 0.5f])
                parts.Add(Post(wood.Darker(0.15f), 0.08f, 0.6f, x, 0, z, 8, 0.1f));
        // The tip of the triangle points at the white ball. Each row is shifted by half a ball's
        // spacing to stay centred: row 2 lies at z -0.072, 0 and 0.072. The rows before it hold
        // row * (row + 1) / 2 balls, so ball 1 of row 2 takes colour 3 + 1 = 4.
        for (var row = 0; row < 3; row++)
            for (var ball = 0; ball <= row; ball++)
                parts.Add(Shapes.Sphere(0.035f, 8).Moved(0.5f + row * 0.065f, 0.875f, ball * 0.072f - row * 0.036f)
                    .Tinted(balls[row * (row + 1) / 2 + ball]));
        return Solid("Billiard table", Shapes.Combine([.. parts]), new(2.5f, 0.88f, 1.4f));
    }

    [Template("Furniture/arcade")]
    static SceneObject Arcade()
    {
        // The outline is the cabinet seen from the side. The turn makes its x the depth, with the
        // controls towards positive z, and the extrusion of 0.72 the width.
        var cabinet = Shapes.Extrusion([new(-0.4f, 0), new(-0.4f, 1.9f), new(0.2f, 1.9f), new(0.24f, 1.62f), new(-0.02f, 1.5f),
            new(0.08f, 0.98f), new(0.4f, 0.9f), new(0.4f, 0.78f), new(0.24f, 0.7f), new(0.24f, 0)], 0.72f)
            .Turned(yaw: -90);
        // The picture is put together upright and then tilted as a whole. Its 11 degrees follow
        // from the outline, which recedes by 0.1 over a height of 0.52 there; change the one and
        // the other must follow.
        return Tall("Arcade machine", Shapes.Combine(cabinet.Tinted(Palette.Violet.Darker(0.25f)),
            Post(Palette.Ink, 0.015f, 0.1f, -0.18f, 0.93f, 0.24f), Shapes.Sphere(0.035f, 8).Moved(-0.18f, 1.05f, 0.24f).Tinted(Palette.Red),
                Post(Palette.Yellow, 0.03f, 0.02f, 0.06f, 0.95f, 0.2f, 10), Post(Palette.Green, 0.03f, 0.02f, 0.17f, 0.95f, 0.2f, 10),
                Box(Palette.Steel, 0.3f, 0.34f, 0.02f, 0, 0.2f, 0.24f)), new(0.74f, 1.9f, 0.8f))
            .With(Glowing("Lights", Shapes.Combine(Box(Palette.Yellow, 0.66f, 0.2f, 0.02f, y: 1.66f, z: 0.225f),
                Box(Palette.Red, 0.5f, 0.08f, 0.025f, y: 1.72f, z: 0.225f),
                Shapes.Combine(Box(Palette.Ink, 0.6f, 0.48f, 0.01f),
                    Box(Palette.Green, 0.08f, 0.06f, 0.02f).Row(4, 0.13f).Moved(-0.2f, 0.34f, 0),
                Box(Palette.Rose, 0.08f, 0.06f, 0.02f).Row(4, 0.13f).Moved(-0.16f, 0.24f, 0),
                    Box(Palette.Haze, 0.1f, 0.04f, 0.02f, 0.05f, 0.05f)).Turned(pitch: -11).Moved(0, 1, 0.08f))));
    }

    /// <summary>For balconies.</summary>
    [Template("Furniture/telescope")]
    static SceneObject Telescope() => Solid("Telescope", Shapes.Combine(
        Beam(wood, new(0, 1.1f, 0), new(0, 0, 0.45f), 0.05f), Beam(wood, new(0, 1.1f, 0), new(-0.4f, 0, -0.25f), 0.05f),
        Beam(wood, new(0, 1.1f, 0), new(0.4f, 0, -0.25f), 0.05f),
        Shapes.Combine(Shapes.Cylinder(0.08f, 0.7f, 14).Tinted(Palette.Gold),
            Shapes.Cylinder(0.06f, 0.5f, 14).Moved(0, -0.5f, 0).Tinted(wood),
        Shapes.Cylinder(0.095f, 0.08f, 14).Moved(0, 0.36f, 0).Tinted(Palette.Gold.Darker(0.15f)))
            .Turned(pitch: 72).Moved(0, 1.22f, 0.1f)), new(0.5f, 1.2f, 0.5f));
}
