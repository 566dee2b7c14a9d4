/*
 * Puts together the upper walkway: a deck across the entrance end, one along each side, and stairs
 * at the far end. Build places everything from the measures in HallPlan, and the pieces are
 * modelled along x and turned where they run the other way. Decks have their walking surface at
 * their own zero, so they and the railings are both placed at UpperFloor. Stairs reuse Railing,
 * tilted to their slope.
 */
using static Content.Places.RingHall.HallPlan;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.RingHall;

/// <summary>
/// A way around the upper cells, over the entrance from one side to the other, and two stairs that lead up to it at the far end.
/// </summary>
static class Galleries
{
    const float Thickness = 0.25f, RailHeight = 1.1f, StairsWidth = 2.2f;

    /// <summary>From the middle to the lowest step.</summary>
    const float StairsFoot = GalleryEdge - 7.2f;

    static readonly Color deck = Palette.Iron, steel = Palette.Slate, rail = Palette.Yellow.Darker(0.1f);

    public static SceneObject Build()
    {
        // The deck over the entrance, with a railing along its inner edge only.
        var galleries = new SceneObject("Galleries")
        {
            Layer = Layers.Ground,
            Children =
            {
                Deck(GalleryEdge * 2, GalleryDepth).At(0, UpperFloor, GalleryDepth / 2 - HalfLength),
                Railing(GalleryEdge * 2).At(0, UpperFloor, GalleryDepth - HalfLength),
            },
        };
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            galleries.Children.Add(Deck(HalfLength * 2, GalleryDepth)
                .At((GalleryEdge + GalleryDepth / 2) * side, UpperFloor, 0, yaw: 90));
            // It leaves the corner over the entrance and the stairs open.
            var length = HalfLength * 2 - GalleryDepth - StairsWidth;
            // Runs from -HalfLength + GalleryDepth, where the deck over the entrance joins, to
            // HalfLength - StairsWidth, where the stairs arrive. The two gaps differ, so its
            // middle is moved by half their difference.
            galleries.Children.Add(Railing(length)
                .At(GalleryEdge * side, UpperFloor, (GalleryDepth - StairsWidth) / 2, yaw: 90));
            // At z = -12, -4, 4 and 12, set back 0.2 under the deck's edge.
            for (var column = 0; column < 4; column++)
                galleries.Children.Add(Column().At((GalleryEdge + 0.2f) * side, 0, -12 + column * 8));
            // Centred halfway between foot and gallery edge. The stairs rise towards their own z,
            // and the turn by 90 * side points that outwards on either side.
            galleries.Children.Add(Stairs()
                .At((StairsFoot + GalleryEdge) / 2 * side, 0, HalfLength - StairsWidth / 2, yaw: 90 * side));
        }
        return galleries.InShade();
    }

    static SceneObject Column()
    {
        // Ends at the underside of the deck.
        const float Height = UpperFloor - Thickness;
        return Solid("Column", Post(steel, 0.13f, Height, sides: 8), new(0.22f, Height, 0.22f));
    }

    /// <summary>
    /// The plates are 0.2 thick and moved down by as much, so their top is at zero, level with the
    /// collider's.
    /// </summary>
    static SceneObject Deck(float length, float depth) => Flat("Deck", Shapes.Combine(
            Box(deck, 3, Thickness - 0.05f, depth, x: 1.5f - length / 2).Row((int)(length / 3), 3),
            Box(steel, length, 0.32f, 0.1f, y: -0.08f, z: depth / 2), Box(steel, length, 0.32f, 0.1f, y: -0.08f, z: depth / -2))
            .Moved(0, -Thickness + 0.05f, 0))
        .With(new BoxCollider { center = new(0, -Thickness / 2, 0), size = new(length, Thickness, depth) });

    /// <summary>One looks through it; the camera does too.</summary>
    static SceneObject Railing(float length)
    {
        // Gaps between posts, so there is one post more. A length of 8 gives 5 gaps and 6 posts,
        // 7.9 / 5 = 1.58 apart. The length must be at least 1.6, or the division below is by zero.
        var posts = (int)(length / 1.6f);
        // The collider sits on a child of its own because only it belongs on the layer that rays
        // ignore; it is a plain box as high as the rail.
        return Flat("Railing", Shapes.Combine(
            Trunk(steel, 0.03f, RailHeight, 0.03f).Moved(-length / 2 + 0.05f, 0, 0).Row(posts + 1, (length - 0.1f) / posts),
            Box(rail, length, 0.07f, 0.07f, y: RailHeight), Box(steel, length, 0.04f, 0.03f, y: 0.7f),
            Box(steel, length, 0.04f, 0.03f, y: 0.35f))).With(new SceneObject("Stop")
        {
            Layer = Layers.IgnoreRaycast,
            Components = { new BoxCollider { center = new(0, RailHeight / 2, 0), size = new(length, RailHeight, 0.1f) } },
        });
    }

    /// <summary>Rise towards z.</summary>
    static SceneObject Stairs()
    {
        // Comes to 7.2, whatever the gallery's edge is.
        const float Length = GalleryEdge - StairsFoot;
        var slope = Maths.Euler(-MathF.Atan2(UpperFloor, Length) * Maths.RadiansToDegrees, 0);
        var stairs = Shaped("Stairs", Shapes.Stairs(StairsWidth, UpperFloor, Length, 20).Standing().Graded(deck, Palette.Steel));
        // Towards the hall; the other side is the wall.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // As long as the slope itself, not its shadow on the floor. The rotation on the right
            // acts first: it turns the railing along the stairs, and then the slope tilts it. Its
            // middle therefore lies at half the height.
            var rails = Railing(MathF.Sqrt(Length * Length + UpperFloor * UpperFloor));
            rails.Transform.SetLocalPose(new((StairsWidth / 2 - 0.05f) * side, UpperFloor / 2, 0), slope * Maths.Euler(0, 90));
            stairs.Children.Add(rails);
        }
        return stairs;
    }
}
