/*
 * Closes the square with houses on three sides and a wall with a gate on the fourth, and sets
 * hills and trees beyond that wall. The houses stand edge to edge, so their widths and places
 * belong together: widening one means moving the rest of its row. The long walls reach from 4 to
 * 24 on either side and leave 8 metres for the gate between its pillars.
 */
using Content.Plants;
using Content.TownSquare.Things;
using static Content.Houses.TerracedHouse;
using static Content.Things.Placing;
using static Content.Things.Stonework;

namespace Content.TownSquare;

/// <summary>What closes the square in, and what lies behind.</summary>
static class Surroundings
{
    /// <summary>What one sees over the wall.</summary>
    public static SceneObject Hills() => new("Hills")
    {
        Children =
        {
            Hill(90, 22).At(-95, 0, -190), Hill(120, 34).At(40, 0, -235), Hill(80, 18).At(120, 0, -170),
            Hill(130, 40).At(-190, 0, -220), Hill(110, 30).At(210, 0, -200),
            Trees.Plane().At(-24, 0, -38), Trees.Linden().At(24, 0, -41), Trees.Linden().At(-38, 0, -52),
            Trees.Plane().At(2, 0, -62), Trees.Birch().At(34, 0, -50), Trees.Birch().At(-9, 0, -47),
        },
    };

    /// <summary>
    /// A sphere pressed flat, its lower half under the ground. A radius of 90 and a height of 22
    /// scale it by 0.24, so the top is at 22.
    /// </summary>
    static SceneObject Hill(float radius, float height) => Scenery("Hill",
        Shapes.Sphere(radius, 14).Scaled(1, height / radius, 1).Faceted().Graded(Palette.Grass, Palette.Leaf.Lighter(0.1f)));

    /// <summary>
    /// Fronts look towards -z, so the row at z 21 needs no turn, and yaw -90 and 90 turn the side
    /// rows inwards. On the left, 13 metres about 14.5 end at 8, where the 11 metres about 2.5
    /// begin.
    /// </summary>
    public static SceneObject Houses() => new("Houses")
    {
        Children =
        {
            House(11, 3, Palette.Peach, Palette.Leaf).At(-18.5f, 0, 21), House(8, 2, Palette.Chalk, Palette.Blue).At(-9, 0, 21),
            TownHall.Build().At(0, 0, 21),
            House(8, 2, Palette.Mint, Palette.DarkWood).At(9, 0, 21),
            House(11, 3, Palette.Butter, Palette.Teal).At(18.5f, 0, 21),
            House(13, 2, Palette.Rose.Lighter(0.25f), Palette.Chalk.Darker(0.1f)).At(-24, 0, 14.5f, yaw: -90),
            House(11, 3, Palette.Plaster, Palette.Terracotta).At(-24, 0, 2.5f, yaw: -90),
            House(11, 2, Palette.Haze.Lighter(0.3f), Palette.Blue).At(-24, 0, -8.5f, yaw: -90),
            House(12, 3, Palette.Terracotta.Lighter(0.35f), Palette.Teal).At(24, 0, 15, yaw: 90),
            House(10, 2, Palette.Butter.Lighter(0.3f), Palette.Violet.Lighter(0.2f)).At(24, 0, 4, yaw: 90),
            House(13, 3, Palette.Peach.Lighter(0.2f), Palette.DarkWood).At(24, 0, -7.5f, yaw: 90),
        },
    };

    /// <summary>Much higher for things that fly than for the eye.</summary>
    public static SceneObject Walls() => new("Walls")
    {
        Children =
        {
            Wall(20).At(-14, 0, -21), Wall(20).At(14, 0, -21),
            Wall(8).At(-24, 0, -17.5f, yaw: 90), Wall(8).At(24, 0, -17.5f, yaw: 90),
            Pillar(2.5f).At(-4, 0, -21), Pillar(2.5f).At(4, 0, -21),
            Gate().At(0, 0, -21),
        },
    };
}
