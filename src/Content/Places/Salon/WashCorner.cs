/*
 * Builds the basins with their couches, the shelf of bottles and the pile of towels at the right
 * wall. The pieces are modelled facing -z, and Build turns them by 90 degrees to stand along the
 * wall. Both basins share the two static meshes, while each gets scene objects of its own.
 */
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.Salon;

/// <summary>Basins along the right wall. One lies back before them, the neck on the rim.</summary>
static class WashCorner
{
    /// <summary>
    /// The wall's x, taken from the room's width; Build measures inwards from it, so the corner
    /// moves with the wall.
    /// </summary>
    const float Wall = SalonRoom.Width / 2;

    public static SceneObject Build() => new("Wash corner")
    {
        Children =
        {
            Basin().At(Wall - 0.5f, 0, 1, yaw: 90), Basin().At(Wall - 0.5f, 0, 2.9f, yaw: 90),
            Solid("Shelf", Shelf(), new(2.6f, 0.8f, 0.3f)).At(Wall - 0.2f, 1.75f, 2, yaw: 90),
            Scenery("Towels", Towels()).At(Wall - 0.25f, 1.8f, 0.3f, yaw: 90),
        },
    };

    /// <summary>Stands at the wall, looking towards -z.</summary>
    static SceneObject Basin() => Solid("Basin", basin, new(0.8f, 1, 1)).Coated(SalonRoom.Polished)
        .With(Solid("Couch", couch, new(0.7f, 0.8f, 1.3f)).At(0, 0, -1));

    /// <summary>
    /// The water is a disc of radius 0.26 at a height of 0.93, where the bowl is about 0.24 wide
    /// inside and 0.34 outside. Its edge thus ends within the wall and leaves no gap.
    /// </summary>
    static readonly Mesh basin = Shapes.Combine(
        Shapes.Lathe(
            [new(0, 0.84f), new(0.2f, 0.86f), new(0.3f, 1.02f), new(0.36f, 1.02f), new(0.3f, 0.78f), new(0.12f, 0.68f),
             new(0.1f, 0)], 18).Tinted(Palette.Chalk),
        Shapes.Cylinder(0.26f, 0.01f, 16).Moved(0, 0.93f, 0).Tinted(Palette.Haze.Lighter(0.2f)),
        Post(Palette.Steel, 0.03f, 0.3f, 0, 0.98f, 0.3f, 8),
        Beam(Palette.Steel, new(0, 1.27f, 0.31f), new(0, 1.2f, 0.08f), 0.04f),
        Post(Palette.Red, 0.03f, 0.05f, -0.12f, 1, 0.31f), Post(Palette.Blue, 0.03f, 0.05f, 0.12f, 1, 0.31f));

    /// <summary>
    /// The head end is at +z. Placed at z = -1 before the basin, the back reaches to about -0.39,
    /// just short of the rim at -0.36.
    /// </summary>
    static readonly Mesh couch = Shapes.Combine(
        Shapes.Block(0.62f, 0.16f, 0.6f, 0.05f).Moved(0, 0.42f, -0.2f).Tinted(Palette.Violet.Lighter(0.15f)),
        Shapes.Block(0.6f, 0.14f, 0.72f, 0.05f).Turned(pitch: -35).Moved(0, 0.66f, 0.32f).Tinted(Palette.Violet.Lighter(0.15f)),
        Shapes.Block(0.56f, 0.12f, 0.5f, 0.05f).Turned(pitch: -30).Moved(0, 0.3f, -0.62f).Tinted(Palette.Violet),
        Box(Palette.Steel, 0.5f, 0.34f, 0.4f));

    static Mesh Shelf()
    {
        // One generator serves both rows, so the upper row goes on where the lower one stopped and
        // doesn't repeat its bottles. The seed keeps the shelf the same each time.
        var random = new Random(5);
        return Shapes.Combine(
            Box(Palette.Chalk, 2.6f, 0.05f, 0.3f), Box(Palette.Chalk, 2.6f, 0.05f, 0.3f, 0, 0.45f),
            Bottles.Row(random, 14, 2.2f).Moved(0.1f, 0.05f, 0), Bottles.Row(random, 12, 1.9f).Moved(0.2f, 0.5f, 0));
    }

    static Mesh Towels()
    {
        Color[] colors = [Palette.Rose, Palette.Chalk, Palette.Mint, Palette.Butter, Palette.Lilac];
        // Each towel is 0.07 thick and sits 0.07 above the last. The added half of that, 0.035,
        // puts the underside of the lowest at 0.
        return Shapes.Combine([.. colors.Select((color, i) =>
            Shapes.Block(0.42f, 0.07f, 0.28f, 0.03f).Moved(0, i * 0.07f + 0.035f, 0).Tinted(color))]);
    }
}
