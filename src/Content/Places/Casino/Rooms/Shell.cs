/*
 * Puts together the empty hall, with floor, walls, ceilings, columns and chandeliers, and holds
 * the measures that other rooms' pieces are placed by. The constants are in the hall's own
 * coordinates, with z running from the front wall at -22 to the back wall at 19. A change here
 * moves the entrance, runner, exchange and ceilings along, but numbers written out elsewhere, such
 * as the places in Lounge, stay put.
 */
using static Content.Things.Placing;

namespace Content.Places.Casino.Rooms;

/// <summary>A high nave between two lower aisles. Nothing here throws a shadow: the light comes through the ceiling.</summary>
static class Shell
{
    /// <summary>Where the walls stand, in metres.</summary>
    public const float Front = -22, Back = 19, Side = 17.5f;

    /// <summary>The columns between nave and aisles.</summary>
    public const float ColumnsX = 9.6f, FirstColumn = -17, ColumnStep = 7;

    /// <summary>
    /// The clerestory walls above the columns fill the 4.3 m between the two.
    /// </summary>
    public const float AisleHeight = 5.2f, NaveHeight = 9.5f;

    /// <summary>
    /// Ceilings.OfAisle writes out its own 5 for the beams over these columns.
    /// </summary>
    const int Columns = 5;
    /// <summary>
    /// 41 and -1.5: the hall isn't centred on z 0, so pieces built around their own middle are
    /// moved to Middle.
    /// </summary>
    public const float Length = Back - Front, Middle = (Front + Back) / 2;

    public static SceneObject Build()
    {
        // The floor collider is 1 m thick with its top at height 0, and reaches 1 m past the
        // walls. The yaws turn each wall's +z outwards.
        var shell = new SceneObject("Shell")
        {
            Layer = Layers.Ground,
            Components = { new BoxCollider { center = new(0, -0.5f, Middle), size = new(Side * 2 + 2, 1, Length + 2) } },
            Children =
            {
                Carpet.Build(Side * 2, Length).At(0, 0, Middle),
                Runner.Build().At(0, 0.01f, 0),
                Walls.Wall("Front wall", Side * 2, NaveHeight).At(0, 0, Front, yaw: 180),
                Walls.Wall("Back wall", Side * 2, NaveHeight).At(0, 0, Back),
                Walls.Wall("Left wall", Length, AisleHeight).At(-Side, 0, Middle, yaw: -90),
                Walls.Wall("Right wall", Length, AisleHeight).At(Side, 0, Middle, yaw: 90),
                Walls.Clerestory().At(-ColumnsX, AisleHeight, Middle, yaw: -90),
                Walls.Clerestory().At(ColumnsX, AisleHeight, Middle, yaw: 90),
                Ceilings.OfNave(), Ceilings.OfAisle().At(-(Side + ColumnsX) / 2, AisleHeight, Middle),
                Ceilings.OfAisle().At((Side + ColumnsX) / 2, AisleHeight, Middle),
            },
        };
        // Side takes -1 and 1, which gives ten columns in pairs at z -17, -10, -3, 4 and 11.
        for (var column = 0; column < Columns; column++)
            for (var side = -1; side <= 1; side += 2)
                shell.Children.Add(Walls.Column().At(side * ColumnsX, 0, FirstColumn + column * ColumnStep));
        // Bays 0 and 2, each moved on by 3.5, half a ColumnStep.
        for (var lamp = 0; lamp < 2; lamp++)
            shell.Children.Add(Chandelier.Build(1.25f).At(0, NaveHeight, SlotHall.Bay(lamp * 2) + 3.5f));
        return shell;
    }
}
