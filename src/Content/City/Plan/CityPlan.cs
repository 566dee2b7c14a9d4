using static Content.City.Plan.District;

namespace Content.City.Plan;

/// <summary>
/// The city as its planners drew it: north is z, east is x, one unit a metre. Everything else (ground, houses, lanes, map) is
/// worked out from here.
/// </summary>
public static class CityPlan
{
    /// <summary>From west to east.</summary>
    public static readonly Street[] NorthwardStreets =
    [
        new("Juniper Street", 260), new("Lantern Street", 360), new("Cobbler's Row", 455), new("Linden Street", 550),
        new("Grand Avenue", 655, StreetKind.Avenue), new("Mercer Street", 760), new("Foundry Street", 855),
        new("Crane Street", 950), new("Ridge Street", 1045),
    ];

    /// <summary>From south to north.</summary>
    public static readonly Street[] EastwardStreets =
    [
        new("Coast Road", 300, StreetKind.CoastRoad), new("Anchor Street", 395), new("Market Street", 490),
        new("Meadow Street", 590), new("Orchard Street", 685), new("Museum Street", 785), new("Station Street", 880),
        new("Airfield Road", 975),
    ];

    /// <summary>
    /// What stands between the streets, seen as on a map: north is at the top, A1 at the bottom left. '&lt;' belongs to the block
    /// on its left, 'v' to the one below; no street runs inside a block.
    /// </summary>
    public static readonly string[] Map =
    [
        // A B C D   E F G H
        " V V V H   H H H W ", // 7
        " V V H H   H H S < ", // 6
        " V H v v   D D H H ", // 5
        " H H P <   D D D H ", // 4
        " O O O O   D D D H ", // 3
        " O O O H   D D W W ", // 2
        " O O K C   D H W W ", // 1
    ];

    public static District Use(char letter) => letter switch
    {
        'D' => Downtown,
        'O' => OldTown,
        'H' => Housing,
        'V' => Villas,
        'W' => Warehouses,
        'P' => Park,
        'K' => SkatePark,
        'S' => Stadium,
        'C' => District.Casino,
        _ => throw new ArgumentException($"The map has no district '{letter}'."),
    };

    /// <summary>Open grounds around the grid.</summary>
    public static readonly (string Name, District Use, Area Ground)[] Surroundings =
    [
        ("Beach", Beach, new(251, 236, 790, 289)),
        ("Harbour", Harbour, new(800, 205, 1054, 289)),
        ("Airfield", Airfield, new(300, 984, 930, 1090)),
        ("Landfill", Landfill, new(1054, 600, 1150, 775)),
    ];

    /// <summary>The middles of the gates through which lorries come into these.</summary>
    public static readonly Vector3[] YardGates = [new(615, 0, 985), new(735, 0, 985), new(855, 0, 985), new(1055, 0, 687.5f)];

    /// <summary>Height of the sea, in metres.</summary>
    public const float SeaLevel = -1;

    /// <summary>Cameras look this far, so that the hills close the view at the end of every street.</summary>
    public const float Sight = 1600;

    /// <summary>Nobody gets farther on foot.</summary>
    public static readonly Area Border = new(110, 60, 1260, 1220);

    /// <summary>The elevated railway runs in a loop above the four streets that lie on these lines.</summary>
    public static readonly Area Railway = new(360, 395, 855, 880);
}
