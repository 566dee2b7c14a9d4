/*
 * Builds a freighter, a sailing boat, a rowing boat and a launch from meshes made once, when the
 * class is first used. Hull makes the closed body of each; several hulls of slightly different
 * size and height, set into one another, give the coloured bands and the decks. The small boats
 * get one box as collider, while Freighter combines a hull with boxes whose numbers repeat those
 * of the freighter mesh and of Stacks, so these places must be changed together.
 */
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Props.Grounds;

/// <summary>They float on height 0, their bows towards x.</summary>
static class Ships
{
    /// <summary>Eighty metres long; its deck is four metres above the water and can be climbed.</summary>
    [Template("City/Props/Freighter")]
    public static SceneObject Freighter() => Scenery("Freighter", freighter)
        .With(new MeshCollider { mesh = Hull(80, 13, 4.66f, 2), convex = true })
        .With(new BoxCollider { center = new(-31, 7.95f, 0), size = new(9, 7.5f, 11) })
        .With(new BoxCollider { center = new(-31, 13.15f, 0), size = new(6.4f, 2.9f, 11) })
        .With(new BoxCollider { center = new(-36.8f, 6.65f, 0), size = new(3, 4.9f, 3.4f) })
        .With(new BoxCollider { center = new(5.2f, 7, 0), size = new(47, 5.6f, 10) })
        .With(new BoxCollider { center = new(5.2f, 11.1f, -1.25f), size = new(47, 2.6f, 2.4f) }).Climbable();

    [Template("City/Props/Sailboat")]
    public static SceneObject Sailboat() => Solid("Sailboat", sailboat, new(7, 1, 2.2f));

    [Template("City/Props/RowingBoat")]
    public static SceneObject RowingBoat() => Solid("Rowing boat", rowingBoat, new(3.4f, 0.6f, 1.2f));

    /// <summary>Fast, dark, and without a name.</summary>
    [Template("City/Props/Launch")]
    public static SceneObject Launch() => Solid("Launch", launch, new(8, 1.1f, 2.6f));

    /// <summary>
    /// A negative depth puts the foot of a hull above the water: the second one spans 0.75 to 0.95
    /// and is 0.1 wider, so it shows as a band. The third is narrower but ends 0.03 above the
    /// first, so it shows as a deck.
    /// </summary>
    static readonly Mesh launch = Shapes.Combine(
        Hull(8.5f, 2.8f, 1.1f, 0.5f).Tinted(Palette.Ink), Hull(8.6f, 2.9f, 0.95f, -0.75f).Tinted(Palette.Slate),
        Hull(7.8f, 2.2f, 1.13f, -0.9f).Tinted(Palette.DarkWood), Box(Palette.Slate, 2.2f, 1.1f, 1.9f, 0.9f, 1.1f),
        Box(Palette.Haze.Darker(0.45f), 2.25f, 0.45f, 1.95f, 0.9f, 1.6f), Box(Palette.Ink, 2.6f, 0.12f, 2.2f, 0.8f, 2.2f),
        Box(Palette.Wood, 0.7f, 0.5f, 0.8f, -2.9f, 1.1f, 0.5f), Box(Palette.Wood, 0.6f, 0.4f, 0.6f, -2.1f, 1.1f, -0.6f));

    /// <summary>
    /// The bands overlap a little, the white one starting at 4.1 and the blue one ending at 4.2, so
    /// no gap opens between them. The colliding hull ends at 4.66 like the green deck, so one
    /// stands on what one sees. The colliders also follow the bridge, from 4.2 to 11.7 and on to
    /// 14.6, and the funnel, from 4.2 to 9.1.
    /// </summary>
    static readonly Mesh freighter = Shapes.Combine(
        // Down in the water red is black.
        Hull(80, 13, 0.6f, 2).Graded(Palette.Teal.Lighter(0.4f), Palette.Brick),
        Hull(80.3f, 13.2f, 4.2f, -0.6f).Tinted(Palette.Blue.Darker(0.45f)),
        Hull(80.5f, 13.4f, 4.6f, -4.1f).Tinted(Palette.Chalk), Hull(79, 12, 4.66f, -4.3f).Tinted(Palette.Green.Darker(0.35f)),
        Box(Palette.Chalk, 9, 7.5f, 11, -31, 4.2f), Box(Palette.Chalk, 6, 2.6f, 12.6f, -31, 11.7f),
        Box(Palette.Haze.Darker(0.45f), 6.1f, 1, 12.4f, -31, 12.5f), Box(Palette.Orange, 6.4f, 0.3f, 13, -31, 14.3f),
        Box(Palette.Haze.Darker(0.45f), 9.1f, 0.7f, 9.6f, -31, 6.2f), Box(Palette.Haze.Darker(0.45f), 9.1f, 0.7f, 9.6f, -31, 9),
        Box(Palette.Orange, 3, 4.6f, 3.4f, -36.8f, 4.2f, 0), Box(Palette.Chalk, 3.05f, 0.8f, 3.45f, -36.8f, 7.2f),
        Box(Palette.Ink, 3.1f, 0.5f, 3.5f, -36.8f, 8.6f),
        Post(Palette.Chalk, 0.2f, 7, -30, 14.5f), Beam(Palette.Chalk, new(-30, 18.5f, -2.2f), new(-30, 18.5f, 2.2f), 0.15f),
        Post(Palette.Chalk, 0.22f, 8, 34, 4.2f), Stacks());

    /// <summary>
    /// The mast is at x 0.6 and both sails stop 0.15 from it, at 0.45 and 0.75; move all three
    /// together.
    /// </summary>
    static readonly Mesh sailboat = Shapes.Combine(
        Hull(7, 2.2f, 0.8f, 0.4f).Tinted(Palette.Chalk), Hull(7.05f, 2.25f, 0.5f, -0.3f).Tinted(Palette.Red),
        Box(Palette.Wood, 2.4f, 0.5f, 1.2f, -0.2f, 0.75f), Post(Palette.Wood, 0.06f, 8, 0.6f, 0.7f, sides: 5),
        Beam(Palette.Wood, new(0.6f, 1.6f, 0), new(-2.8f, 1.6f, 0), 0.08f),
        Shapes.Extrusion([new(-2.7f, 1.8f), new(0.45f, 8.3f), new(0.45f, 1.8f)], 0.04f).Tinted(Palette.Chalk),
        Shapes.Extrusion([new(0.75f, 1.5f), new(0.75f, 7.4f), new(3.2f, 1.2f)], 0.04f).Tinted(Palette.Orange.Lighter(0.15f)));

    /// <summary>
    /// The dark hull is smaller but ends 0.02 higher than the outer one, so the closed top looks
    /// like the inside of an open boat.
    /// </summary>
    static readonly Mesh rowingBoat = Shapes.Combine(
        Hull(3.4f, 1.3f, 0.55f, 0).Tinted(Palette.Teal), Hull(3.1f, 1.05f, 0.57f, -0.4f).Tinted(Palette.DarkWood),
        Box(Palette.Wood, 0.25f, 0.05f, 1.1f, -0.5f, 0.56f), Box(Palette.Wood, 0.25f, 0.05f, 1.1f, 0.6f, 0.56f),
        Beam(Palette.Wood, new(-1.2f, 0.62f, 0.2f), new(1.3f, 0.62f, -0.2f), 0.06f));

    /// <summary>From so far under the water up to a deck; pointed in front, cut off behind. Divers see it from below.</summary>
    static Mesh Hull(float length, float width, float deck, float depth)
    {
        var (half, side) = (length / 2, width / 2);
        // Seen from above, as x and z: a straight stern at -half and one point for the bow at
        // half. The points go round in one direction and bulge outwards everywhere; the facing of
        // the sides and the fit of the convex collider depend on that.
        Vector2[] line = [
            new(-half, -side * 0.8f), new(-half, side * 0.8f), new(-half * 0.85f, side), new(half * 0.55f, side),
            new(half * 0.82f, side * 0.62f),
            new(half, 0), new(half * 0.82f, -side * 0.62f), new(half * 0.55f, -side), new(-half * 0.85f, -side)];
        var builder = new MeshBuilder();
        // Narrower below, the bow leaning forward.
        Vector3 Foot(Vector2 at) => new(at.X * 0.94f, -depth, at.Y * 0.9f);
        // The remainder joins the last point to the first, 8 to 0, which closes the side.
        for (var i = 0; i < line.Length; i++)
        {
            var (a, b) = (line[i], line[(i + 1) % line.Length]);
            builder.Quad(Foot(b), new(b.X, deck, b.Y), new(a.X, deck, a.Y), Foot(a));
        }
        builder.Polygon([.. line.Select(at => new Vector3(at.X, deck, at.Y))]);
        // Taken in reverse, so that the bottom faces down while the deck faces up.
        builder.Polygon([.. Enumerable.Reverse(line).Select(Foot)]);
        return builder.Build("Hull");
    }

    /// <summary>
    /// Containers of 6.2 by 2.5 by 2.4 stand at steps of 6.8, 2.6 and 2.55. They span x from -18.3
    /// to 28.7 and end at 9.8, or at 12.4 in the row at z -1.25; the last two boxes in Freighter
    /// follow these ends.
    /// </summary>
    static Mesh Stacks()
    {
        // Neighbours differ in colour because the steps 5, 3 and 2 in the index below are no
        // multiples of the seven paints. With five paints, containers next to each other along x
        // would be alike. For x 1, z 1, y 2 the sum is 12, which gives entry 5.
        Color[] paints = [
            Palette.Red, Palette.Teal, Palette.Orange, Palette.Blue, Palette.Chalk.Darker(0.1f), Palette.Yellow.Darker(0.1f),
            Palette.Brick];
        var builder = new MeshBuilder();
        for (var x = 0; x < 7; x++)
            for (var z = 0; z < 4; z++)
                // One row is higher than the others.
                for (var y = 0; y < (z == 1 ? 3 : 2); y++)
                    builder.Add(Box(paints[(x * 5 + z * 3 + y * 2) % paints.Length], 6.2f, 2.5f, 2.4f, x * 6.8f - 15.2f,
                        4.7f + y * 2.6f, z * 2.55f - 3.8f));
        return builder.Build("Stacks");
    }
}
