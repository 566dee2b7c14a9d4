/*
 * Furnishes the corner where customers wait and holds the places of its four chairs. Build sets up
 * only chairs 1 and 3, with the rug and the table; Business calls Chair for 0 and 2 and hands
 * those to the game. Both ways read the same Seats and colors, so a chair moved there stays in
 * line with the rest.
 */
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.Salon;

/// <summary>Armchairs in the sun before the shop window, with something to read. Every other one is taken.</summary>
static class WaitingCorner
{
    /// <summary>
    /// Four places 1.2 apart. The rug and the table stand at x = -5.1, the middle of the row, and
    /// have to follow if it moves.
    /// </summary>
    public static readonly Vector3[] Seats = [new(-6.9f, 0, Z), new(-5.7f, 0, Z), new(-4.5f, 0, Z), new(-3.3f, 0, Z)];

    /// <summary>
    /// Measured from the front wall, 1.1 into the room, so the corner follows when the room's depth
    /// changes.
    /// </summary>
    const float Z = 1.1f - SalonRoom.Depth / 2;

    static readonly Color[] colors = [Palette.Orange, Palette.Teal, Palette.Yellow, Palette.Rose];

    public static SceneObject Build() => new("Waiting corner")
    {
        Children =
        {
            Chair(1), Chair(3),
            Flat("Rug", Rug()).At(-5.1f, 0.01f, Z + 1.5f), Solid("Table", Table(), new(1.1f, 0.45f, 0.6f)).At(-5.1f, 0, Z + 2),
        },
    };

    /// <summary>
    /// Counts from 0 but names from 1: Chair(1) is "Waiting chair 2", teal, at x = -5.7. Seats and
    /// colors need an entry for each number; beyond 3 the lookup throws.
    /// </summary>
    public static SceneObject Chair(int number) => Chairs.Waiting($"Waiting chair {number + 1}", colors[number]).At(Seats[number]);

    /// <summary>
    /// Each smaller oval lies 0.004 higher than the one before, or their tops would share a plane
    /// and flicker.
    /// </summary>
    static Mesh Rug() => Shapes.Combine(
        Shapes.Cylinder(1, 0.01f, 28).Scaled(2.4f, 1, 1.3f).Tinted(Palette.Rose),
        Shapes.Cylinder(1, 0.01f, 28).Scaled(2.15f, 1, 1.08f).Moved(0, 0.004f, 0).Tinted(Palette.Chalk),
        Shapes.Cylinder(1, 0.01f, 28).Scaled(1.95f, 1, 0.9f).Moved(0, 0.008f, 0).Tinted(Palette.Lilac));

    /// <summary>
    /// The teal magazine overlaps the red one and so lies 0.012 higher, the thickness of a
    /// magazine.
    /// </summary>
    static Mesh Table() => Shapes.Combine(
        Shapes.Cylinder(0.3f, 0.05f, 20).Scaled(1.9f, 1, 1).Moved(0, 0.42f, 0).Tinted(Palette.Wood),
        Post(Palette.DarkWood, 0.02f, 0.4f, -0.35f, 0, 0.12f), Post(Palette.DarkWood, 0.02f, 0.4f, 0.35f, 0, 0.12f),
        Post(Palette.DarkWood, 0.02f, 0.4f, 0, 0, -0.2f),
        Magazine(Palette.Red, 12).Moved(-0.25f, 0.45f, 0.02f), Magazine(Palette.Teal, -20).Moved(-0.22f, 0.462f, 0),
        Magazine(Palette.Yellow, 35).Moved(0.15f, 0.45f, -0.04f),
        Post(Palette.Chalk, 0.045f, 0.08f, 0.4f, 0.45f, 0.05f, 10),
        Post(Palette.DarkWood, 0.038f, 0.005f, 0.4f, 0.526f, 0.05f, 10));

    /// <summary>
    /// The turn comes last, so cover, title and picture swing round together.
    /// </summary>
    static Mesh Magazine(Color color, float yaw) => Shapes.Combine(
        Box(color, 0.21f, 0.012f, 0.28f), Box(Palette.Chalk, 0.17f, 0.002f, 0.05f, 0, 0.012f, 0.09f),
        Box(Palette.Skins[1], 0.09f, 0.002f, 0.1f, 0, 0.012f, -0.04f)).Turned(yaw: yaw);
}
