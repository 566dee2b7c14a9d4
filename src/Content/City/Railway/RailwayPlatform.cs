/*
 * Builds a whole station around its origin: x grows from Inner at the track to Outer at the back,
 * z runs along the platform, and the stairs come up at the -z end. Build puts together platform,
 * roof, furniture, rails and stairs. Stairs takes the solid from Steps, which adds the decorated
 * flanks from Sides, then hangs the posters and adds the banister. Steps, flanks, posters and
 * banister share Climb, StairsLength and the division into Fields, so a change to one of these
 * moves them together.
 */
using Content.City.Ground;
using Content.City.Plan;
using Content.City.Props.Street;
using static Content.City.Plan.RailwayStation;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Railway;

/// <summary>A platform with stairs from the pavement.</summary>
static class RailwayPlatform
{
    const float Thickness = 0.4f, Width = Outer - Inner, StairsWidth = Outer - StairsInner;
    const float Middle = (Inner + Outer) / 2, StairsMiddle = (StairsInner + Outer) / 2;
    /// <summary>
    /// The stairs stand on the pavement, so the height of its slab is taken off.
    /// </summary>
    const float Climb = PlatformHeight - BlockSlab.Height;

    /// <summary>Metres by which what decorates the stairs' sides is wider than the steps.</summary>
    const float Trim = 0.12f;

    /// <summary>Between the piers at the sides of the stairs, and the first one in which there is room for a poster.</summary>
    const int Fields = 6, HighFields = 4;

    /// <summary>
    /// A poster is twice as long as high, 1.32 by 0.66 m, and with its frame must fit between two
    /// piers.
    /// </summary>
    const float Pier = 0.2f, PosterHeight = 0.66f, PosterFoot = 1.2f;

    static readonly Color wall = Palette.Chalk, roof = Palette.Teal;
    static readonly Color[] tiles = [Palette.Butter, Palette.Terracotta.Lighter(0.15f), Palette.Teal.Lighter(0.35f)];

    /// <summary>
    /// The edge at Inner stays open for the train, and the -z end is open where the stairs arrive.
    /// Rail builds along z, so those across the platform are turned by 90 degrees. The slab is set
    /// lower by its thickness to bring its top to PlatformHeight.
    /// </summary>
    public static SceneObject Build(RailwayStation station) => new(station.Name)
    {
        Transform = { LocalPosition = station.Origin, LocalEulerAngles = new(0, station.Yaw, 0) },
        Components = { new NavigationArea { area = NavigationAreas.Walkable } },
        Children =
        {
            Solid("Platform", Platform(), new(Width, Thickness, PlatformLength)).Detailed(Paving()).AsGround()
                .At(Middle, PlatformHeight - Thickness, 0),
            Stairs().At(StairsMiddle, BlockSlab.Height, -(PlatformLength + StairsLength) / 2),
            PlatformRoof.Build(station.Name),
            PlatformFurniture.Build().At(Outer, PlatformHeight, 0, yaw: 90),
            Rail(PlatformLength).At(Outer - 0.1f, PlatformHeight, 0),
            Rail(Width).At(Middle, PlatformHeight, PlatformLength / 2 - 0.1f, yaw: 90),
            Rail(StairsInner - Inner).At((Inner + StairsInner) / 2, PlatformHeight, 0.1f - PlatformLength / 2, yaw: 90),
        },
    };

    /// <summary>
    /// The track is at -Width / 2. From there the chalk edge covers 0.2 m, and the yellow line lies
    /// between 0.375 and 0.625 m, a centimetre higher than the chalk.
    /// </summary>
    static Mesh Platform() => Shapes.Combine(
        Shapes.Box(Width, Thickness, PlatformLength).Standing().Tinted(Palette.Concrete.Lighter(0.2f)),
        Shapes.Box(0.2f, 0.02f, PlatformLength).Moved(0.1f - Width / 2, Thickness, 0).Tinted(Palette.Chalk),
        Shapes.Box(0.25f, 0.02f, PlatformLength).Moved(0.5f - Width / 2, Thickness + 0.01f, 0).Tinted(Palette.Yellow),
        Shapes.Box(0.06f, 0.22f, PlatformLength).Moved(-Width / 2, Thickness / 2, 0).Tinted(roof));

    /// <summary>Joints between slabs, and knobs before the edge for those who feel their way.</summary>
    static Mesh Paving()
    {
        const float slab = 1.6f, knobs = 0.5f;
        var (color, top) = (Palette.Concrete.Lighter(0.05f), Thickness + 0.012f);
        var (across, along) = (Shapes.Plane(Width - 0.7f, 0.04f).Tinted(color), Shapes.Plane(0.04f, PlatformLength).Tinted(color));
        // The joints across begin 0.7 m from the track edge and end at the back. The knobs are
        // centred at 0.75 m, just behind the yellow line, with the first one half a step from the
        // end: 40 m of platform would get 80 of them.
        return Shapes.Combine(
            across.Row((int)(PlatformLength / slab), 0, 0, slab).Moved(0.35f, top, slab - PlatformLength / 2),
            along.Row(2, slab).Moved(0.7f - Width / 2 + slab, top, 0),
            Shapes.Box(0.1f, 0.02f, 0.1f).Tinted(Palette.Yellow).Row((int)(PlatformLength / knobs), 0, 0, knobs)
                .Moved(0.75f - Width / 2, top, knobs / 2 - PlatformLength / 2));
    }

    static SceneObject Stairs()
    {
        var stairs = Steps();
        // These are the fields that get a frame in Sides. The posters hang 5 cm outside the steps
        // and the frames reach 4 cm, so the picture is in front. Adding the side gives the two
        // posters of a field different numbers: 3 and 5 in field 4.
        for (var field = HighFields; field <= Fields; field++)
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                stairs.Advertising(field + side, PosterHeight, (StairsWidth / 2 + 0.05f) * side, PosterFoot, MiddleOf(field), -90 * side);
        stairs.Children.Add(Banister());
        return stairs;
    }

    /// <summary>
    /// Beside the houses, where a car that came up the steps would fall into a gap and stay. Towards the street it gets down again.
    /// </summary>
    static SceneObject Banister()
    {
        const float height = 1.05f, post = 0.07f;
        var (dark, glass) = (roof.Darker(0.2f), Palette.Haze.Lighter(0.3f));
        // The posts divide the length less one post's thickness, so that the first and the last
        // end flush with the stairs. Each stands at the height that the slope has at its middle.
        var mesh = Shapes.Combine(
            [Slope(0.09f, height - 0.04f, height + 0.04f, roof), Slope(0.03f, 0.2f, 0.9f, glass), Slope(0.05f, 0.14f, 0.2f, dark),
                .. Enumerable.Range(0, Fields + 1).Select(static i => (StairsLength - post) * i / Fields + post / 2).Select(along =>
                    Shapes.Box(post, height, post).Tinted(dark)
                        .Moved(0, along / StairsLength * Climb + height / 2, along - StairsLength / 2))]);
        // What stops people and cars is one closed slanted slab from the steps to the handrail.
        // Its outline is a parallelogram, so being convex costs it no shape.
        return new("Banister")
        {
            Transform = { LocalPosition = new(StairsWidth / 2 - 0.05f, 0, 0) },
            Components =
            {
                new MeshRenderer { mesh = mesh, isStatic = true },
                new MeshCollider { mesh = Slope(0.1f, 0, height, roof), convex = true },
            },
        };

        // Draws the outline with x as the way along the stairs; the turn by -90 degrees lays x
        // along z, with the foot at -z. Both heights are measured from the slope.
        static Mesh Slope(float thickness, float from, float to, Color color) =>
            Shapes.Extrusion([new(-StairsLength / 2, from), new(-StairsLength / 2, to), new(StairsLength / 2, Climb + to),
                new(StairsLength / 2, Climb + from)], thickness).Turned(yaw: -90).Tinted(color);
    }

    static SceneObject Steps() => new("Stairs")
    {
        Components =
        {
            new MeshRenderer
            {
                // Steps and flanks are both centred on half the climb, so one Standing lifts them
                // together. What one walks on is a smooth wedge instead of 28 edges, as wide as
                // the teal band.
                mesh = Shapes.Combine(
                    [Shapes.Stairs(StairsWidth, Climb, StairsLength, 28).Tinted(Palette.Concrete.Lighter(0.1f)), .. Sides()]).Standing(),
                isStatic = true,
            },
            new MeshCollider { mesh = Shapes.Wedge(StairsWidth + Trim, Climb, StairsLength).Standing(), convex = true },
        },
    };

    /// <summary>
    /// One walks along them on the pavement: a plinth, a band below the steps, and between each two piers a tiled field, with a frame
    /// for a poster where it is high enough.
    /// </summary>
    static IEnumerable<Mesh> Sides()
    {
        const float plinth = 0.5f, band = 0.45f, margin = 0.35f, tile = 0.4f, joint = 0.03f;
        // The plinth begins where the slope has reached its height, or it would stick out above
        // the lowest steps.
        yield return Side(0.1f, Palette.Concrete.Darker(0.25f), (0, 0), (At(plinth), plinth), (StairsLength, plinth), (StairsLength, 0));
        yield return Side(Trim, roof, (0, 0), (StairsLength, Climb), (StairsLength, Climb - band), (At(band), 0));
        for (var i = 1; i <= Fields; i++)
        {
            // The pier takes the last 0.2 m of its field, which leaves the tiles the rest, less a
            // margin on each side.
            var (from, to) = (StairsLength * (i - 1) / Fields, StairsLength * i / Fields - Pier);
            yield return Side(0.08f, wall, (to, 0), (to, Height(to)), (to + Pier, Height(to + Pier)), (to + Pier, 0));
            var (left, right, bottom) = (from + margin, to - margin, plinth + margin);
            // The upper edge follows the slope below band and margin. If 12 m of stairs climbed 6
            // m, field 2 would get a top of 0.375, under its bottom of 0.85, and stay bare; field
            // 3 would get 1.375 and be tiled.
            var (top, highest) = (Height(left) - band - margin, Height(right) - band - margin);
            if (top <= bottom)
                continue;
            var color = tiles[i % tiles.Length];
            yield return Side(0.04f, color, (left, bottom), (left, top), (right, highest), (right, bottom));
            for (var y = bottom + tile; y < highest; y += tile)
            {
                // Not before the slope leaves room for it.
                var start = MathF.Max(left, At(y + band + margin + joint));
                // With those same measures, field 3 runs from 4.35 to 5.45: its joint at 1.25
                // begins at the left edge, the one at 1.65 only at 4.96. Without this check an
                // outline could run backwards.
                if (start < right)
                    yield return Side(0.05f, color.Lighter(0.35f), (start, y), (start, y + joint), (right, y + joint), (right, y));
            }
            // Both upper corners take the height at x, the lower one, so the joint does not rise
            // out of the field.
            for (var x = left + tile; x < right - joint; x += tile)
                yield return Side(0.05f, color.Lighter(0.35f), (x, bottom), (x, Height(x) - band - margin),
                    (x + joint, Height(x) - band - margin), (x + joint, bottom));
            // The box goes through the whole stairs and so frames both sides, 6 cm wider than the
            // poster all round.
            if (i >= HighFields)
                yield return Shapes.Box(StairsWidth + 0.08f, PosterHeight + 0.12f, PosterHeight * 2 + 0.12f).Tinted(Palette.Slate)
                    .Moved(0, PosterFoot + PosterHeight / 2 - Climb / 2, MiddleOf(i));
        }

        // Height and At are inverses: the slope's height at a distance from the foot, and the
        // distance at which it has a height.
        static float Height(float along) => along / StairsLength * Climb;
        static float At(float height) => height / Climb * StairsLength;
    }

    /// <summary>Of a field, from the middle of the stairs.</summary>
    static float MiddleOf(int field) => StairsLength * (field - 0.5f) / Fields - Pier / 2 - StairsLength / 2;

    /// <summary>The same on both.</summary>
    /// <param name="thickness">Of both together.</param>
    /// <param name="corners">Metres from the foot and above it, clockwise.</param>
    static Mesh Side(float thickness, Color color, params ReadOnlySpan<(float Along, float Height)> corners)
    {
        var outline = new Vector2[corners.Length];
        for (var i = 0; i < outline.Length; i++)
            outline[i] = new(corners[i].Along - StairsLength / 2, corners[i].Height - Climb / 2);
        // One solid through the stairs shows on both sides, by half the thickness on each. The
        // thickness therefore orders the layers: tiles 0.04, joints 0.05, piers 0.08, plinth 0.1,
        // band 0.12.
        return Shapes.Extrusion(outline, StairsWidth + thickness).Turned(yaw: -90).Tinted(color);
    }

    /// <summary>Panes between posts, under a rail for the hands.</summary>
    static SceneObject Rail(float length)
    {
        const float spacing = 2;
        // Rounded up, so posts are at most 2 m apart: 5 m gives 3 fields and 4 posts, about 1.64 m
        // from each other. The length must be above zero, or the spacing divides by zero.
        var fields = (int)MathF.Ceiling(length / spacing);
        var post = Shapes.Box(0.07f, 1.02f, 0.07f).Standing().Tinted(roof.Darker(0.2f));
        return Solid("Rail", Shapes.Combine(
            Shapes.Box(0.09f, 0.08f, length).Moved(0, 1.05f, 0).Tinted(roof),
            Shapes.Box(0.03f, 0.72f, length).Moved(0, 0.55f, 0).Tinted(Palette.Haze.Lighter(0.3f)),
            Shapes.Box(0.05f, 0.05f, length).Moved(0, 0.17f, 0).Tinted(roof.Darker(0.2f)),
            post.Row(fields + 1, 0, 0, (length - 0.07f) / fields).Moved(0, 0, 0.035f - length / 2)), new(0.1f, 1.1f, length));
    }
}
