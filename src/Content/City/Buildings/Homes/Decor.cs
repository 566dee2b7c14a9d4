/*
 * Furnishes rooms through extension methods on Construction, which add meshes to its Indoors and
 * Lights and can be called in any order. Methods that take a wall as seen in the room need the
 * inner face, which Inner gives; Windows takes the outer one and turns it itself. Floor coverings
 * lie at staggered heights, so that boards, rugs and their patterns don't flicker through each
 * other. Pot, leaves and paintings are made once and shared by all homes.
 */
using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;
using Content.Plants;
using static Content.Things.Crafting;

namespace Content.City.Buildings.Homes;

/// <summary>What makes a room one that somebody lives in. It comes with the house.</summary>
static class Decor
{
    /// <summary>Metres to which curtains reach over and beside a window, and from the floor.</summary>
    const float Over = 0.25f, Beside = 0.35f, OffFloor = 0.12f;

    /// <summary>So narrow that none comes out of the wall behind it.</summary>
    static readonly Mesh leaves = Palms.Young.Scaled(0.345f, 0.55f, 0.345f).Moved(0, 0.35f, 0);

    static readonly Mesh pot = Post(Palette.Terracotta, 0.2f, 0.42f, top: 0.27f, sides: 10);

    /// <summary>
    /// Callers choose by position, so a new painting belongs at the end. Numbers past the end start
    /// over: 4 is the sunset again.
    /// </summary>
    static readonly Mesh[] paintings = [Sunset(), Hills(), Shapely(), Lemons()];

    /// <summary>The inner face of an outer wall, as one sees it who stands in the room.</summary>
    public static Wall Inner(this in Wall outer) =>
        new(outer.At(outer.Length, 0, -StairHome.Thickness), outer.At(0, 0, -StairHome.Thickness));

    /// <summary>Frames for all openings but gates, and curtains in the room where they don't reach down to the floor.</summary>
    public static void Windows(this Construction house, in Wall wall, Color frame, Color cloth, ReadOnlySpan<Opening> openings)
    {
        house.Casements(wall, frame, openings);
        // The top alone tells doors from gates: 2.2 passes, 2.6 does not. A window should
        // therefore end above 2.2, or it is framed as a door too.
        foreach (var door in openings)
            if (door.Top <= HomeDoors.Height)
                house.DoorFrames(wall, StairHome.Thickness, frame, door);
        var inside = wall.Inner();
        foreach (var window in openings)
        {
            // What reaches the floor is a door or a gate, and a curtain would hang in the way.
            if (window.Bottom == 0)
                continue;
            // The inner face runs the other way, so places are mirrored. In a wall of 28, an
            // opening from 1.5 to 4.5 lies between 23.5 and 26.5 inside.
            var (left, right, top) = (wall.Length - window.Right, wall.Length - window.Left, window.Top + Over);
            var curtain = Curtain(cloth, top - OffFloor);
            house.Indoors.Add(curtain, inside.Pose(left - Beside / 2, OffFloor, 0.08f))
                .Add(curtain, inside.Pose(right + Beside / 2, OffFloor, 0.08f));
            // The rod is 0.9 wider than the window: 0.35 for the curtain on either side, and 0.1
            // to stick out beyond it.
            house.Indoors.Add(Box(Palette.DarkWood, right - left + 2 * Beside + 0.2f, 0.05f, 0.05f),
                inside.Pose((left + right) / 2, top, 0.1f));
        }
    }

    /// <param name="wall">As seen in the room.</param>
    public static void Painting(this Construction house, in Wall wall, float x, int motif, float y = 1.35f) =>
        house.Indoors.Add(paintings[motif % paintings.Length], wall.Pose(x, y, 0.03f));

    /// <summary>Floorboards, no two neighbours from the same tree.</summary>
    public static void Boards(this Construction house, Footprint room, Color wood)
    {
        const float Width = 0.34f, Height = 0.02f;
        var x = room.Left;
        // The margin keeps rounding from adding a sliver of a board at the right edge. The last
        // real board is cut to fit.
        for (var board = 0; x < room.Right - 0.01f; board++, x += Width)
        {
            // The joint wanders between 20 and 80 percent of the depth. Board 2 has 0.74 % 0.6 =
            // 0.14, so its joint is at 34 percent.
            var (right, joint) = (MathF.Min(room.Right, x + Width), room.Front + room.Depth * (0.2f + board * 0.37f % 0.6f));
            house.Indoors.Floor(Footprint.Box(x, right, room.Front, joint), Height, Shade(board));
            house.Indoors.Floor(Footprint.Box(x, right, joint, room.Back), Height, Shade(board + 2));
        }

        // The steps run 0, 2, 4, 1, 3 and start over. The back piece is two boards ahead, so
        // pieces that touch, end to end or side by side, differ in shade.
        Color Shade(int board) => wood.Darker(board * 7 % 5 * 0.04f);
    }

    /// <summary>Another colour from corner to corner, above the skirting.</summary>
    /// <param name="wall">As seen in the room.</param>
    public static void Paint(this Construction house, in Wall wall, float height, Color color, float corner = 0) =>
        house.Indoors.Panel(wall, corner, wall.Length - corner, 0.13f, height, color, 0.012f);

    public static void Rug(this Construction house, Vector3 middle, float width, float depth, Color rim, Color cloth)
    {
        // The lowest layer, at 0.035, clears the floorboards at 0.02, and each further layer lies
        // 0.01 higher than the one it partly covers.
        var rug = Footprint.Box(middle.X - width / 2, middle.X + width / 2, middle.Z - depth / 2, middle.Z + depth / 2);
        house.Indoors.Floor(rug, middle.Y + 0.035f, rim);
        house.Indoors.Floor(rug.Shrunk(0.22f), middle.Y + 0.045f, cloth);
        house.Indoors.Floor(rug.Shrunk(0.5f), middle.Y + 0.055f, rim.Lighter(0.25f));
        house.Indoors.Floor(rug.Shrunk(0.62f), middle.Y + 0.065f, cloth);
    }

    /// <summary>It leaves room for the lens, which is often as high as it hangs.</summary>
    /// <param name="ceiling">Where its cord is fixed.</param>
    public static void Pendant(this Construction house, Vector3 ceiling, Color shade)
    {
        const float Cord = 0.55f;
        house.Indoors.Add(Post(Palette.Ink, 0.012f, Cord, y: -Cord, sides: 4).Yielding(), Matrix4x4.CreateTranslation(ceiling));
        // Shade and bulb go to the lights, the cord to the room. The shade starts 0.2 below the
        // end of the cord and is 0.24 high, so the two overlap and no gap shows.
        house.Lights.Add(Post(shade, 0.3f, 0.24f, y: -Cord - 0.2f, top: 0.1f, sides: 14).Yielding(), Matrix4x4.CreateTranslation(ceiling));
        house.Lights.Add(Shapes.Sphere(0.1f, 8).Tinted(Palette.LampLight.color).Yielding(),
            Matrix4x4.CreateTranslation(ceiling - Vector3.UnitY * (Cord + 0.2f)));
    }

    public static void Plant(this Construction house, Vector3 at)
    {
        // The place along x serves as the angle, so plants differ from each other but look the
        // same each time the house is built.
        house.Indoors.Add(pot, Matrix4x4.CreateTranslation(at)).Add(leaves,
            Matrix4x4.CreateRotationY(at.X) * Matrix4x4.CreateTranslation(at));
        // Only the pot is in one's way; the leaves are not made solid.
        house.Solid(pot, Matrix4x4.CreateTranslation(at));
    }

    /// <summary>Hangs in folds.</summary>
    static Mesh Curtain(Color cloth, float length)
    {
        const int Folds = 5;
        var folds = new Mesh[Folds];
        // Odd folds are darker and 0.09 deep, even ones 0.05. The count has to be odd for the
        // folds to lie evenly about the middle, here from -2 to 2.
        for (var fold = 0; fold < Folds; fold++)
            folds[fold] = Box(cloth.Darker(fold % 2 * 0.1f), Beside / Folds, length, 0.05f + fold % 2 * 0.04f,
                (fold - Folds / 2) * Beside / Folds);
        return Shapes.Combine(folds);
    }

    /// <summary>
    /// The motif is measured from the middle of the lower edge. Its parts must be deeper than the
    /// ground's 0.05 to be seen, and where two overlap the deeper one shows, which is why the
    /// depths below differ by thousandths.
    /// </summary>
    static Mesh Framed(float width, float height, Color ground, params ReadOnlySpan<Mesh> motif) => Shapes.Combine(
        [Box(Palette.DarkWood, width + 0.12f, height + 0.12f, 0.04f, y: -0.06f), Box(ground, width, height, 0.05f), .. motif]);

    static Mesh Sunset() => Framed(1.3f, 0.8f, Palette.Peach, Box(Palette.Sea, 1.3f, 0.3f, 0.055f),
        Shapes.Cylinder(0.16f, 0.056f, 16).Turned(pitch: 90).Moved(0.2f, 0.38f, 0).Tinted(Palette.Orange),
        Box(Palette.Sea.Darker(0.15f), 1.3f, 0.14f, 0.06f),
        Box(Palette.Yellow, 0.3f, 0.03f, 0.062f, 0.2f, 0.2f), Box(Palette.Yellow, 0.18f, 0.03f, 0.064f, 0.22f, 0.1f));

    /// <summary>
    /// Both outlines end at 0.35 to either side, half the picture's width, so the hills reach the
    /// frame without crossing it.
    /// </summary>
    static Mesh Hills() => Framed(0.7f, 0.95f, Palette.Haze.Lighter(0.3f),
        Shapes.Extrusion([new(-0.35f, 0), new(-0.35f, 0.3f), new(-0.1f, 0.62f), new(0.2f, 0.34f), new(0.35f, 0.44f), new(0.35f, 0)],
            0.056f).Tinted(Palette.Violet.Lighter(0.2f)),
        Shapes.Extrusion([new(-0.35f, 0), new(-0.35f, 0.16f), new(0.1f, 0.36f), new(0.35f, 0.2f), new(0.35f, 0)], 0.06f)
            .Tinted(Palette.Leaf));

    static Mesh Lemons() => Framed(1.5f, 0.9f, Palette.Haze.Lighter(0.55f), Box(Palette.Teal, 1.5f, 0.26f, 0.055f),
        Shapes.Extrusion([new(-0.42f, 0.34f), new(0.42f, 0.34f), new(0.24f, 0.1f), new(-0.24f, 0.1f)], 0.066f).Tinted(Palette.Chalk),
        Lemon(-0.22f, 0.42f, 14), Lemon(0.2f, 0.4f, -20), Lemon(0, 0.52f, 4),
        Shapes.Extrusion([new(0, 0.6f), new(0.14f, 0.74f), new(0.34f, 0.7f), new(0.16f, 0.6f)], 0.068f).Tinted(Palette.Leaf));

    /// <summary>
    /// Stretched before it is rolled, so that the long axis tilts with the fruit. The lemons share
    /// one depth, and the roll also sets the shade to tell them apart: -20 darkens by 0.08, 4 by
    /// 0.016.
    /// </summary>
    static Mesh Lemon(float x, float y, float roll) => Shapes.Cylinder(0.13f, 0.064f, 14).Turned(pitch: 90).Scaled(1.35f, 1, 1)
        .Turned(roll: roll).Moved(x, y, 0).Tinted(Palette.Yellow.Darker(MathF.Abs(roll) * 0.004f));

    static Mesh Shapely() => Framed(0.9f, 0.9f, Palette.Butter.Lighter(0.4f), Box(Palette.Red, 0.34f, 0.5f, 0.055f, -0.2f, 0.28f),
        Shapes.Cylinder(0.2f, 0.058f, 18).Turned(pitch: 90).Moved(0.16f, 0.36f, 0).Tinted(Palette.Teal),
        Box(Palette.Ink, 0.7f, 0.05f, 0.06f, 0, 0.2f));
}
