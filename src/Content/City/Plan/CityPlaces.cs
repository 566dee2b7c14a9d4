using static Content.City.Plan.PlaceKind;
using static Content.City.Plan.Side;

namespace Content.City.Plan;

/// <summary>What people come to the city for, and where it is.</summary>
public static class CityPlaces
{
    /// <summary>Buildings with a purpose.</summary>
    public static readonly Site[] Sites =
    [
        new(Hospital, "Saltmarsh Hospital", "E5", South, 0, 81, Forecourt: 12),
        new(PoliceStation, "Central Police Station", "D3", South, 0, 44, Forecourt: 4),
        new(WeaponShop, "Longshot", "C3", East, 0, 16),
        new(ClothesShop, "Thread & Needle", "D3", East, 0, 18),
        new(SkateboardShop, "Deck Nine", "C2", South, 0, 16),
        new(AeroplaneShop, "Swift Wings", "B7", North, 0, 28, Forecourt: 8),
        new(DanceClub, "Club Meteor", "F1", South, 0, 30, Forecourt: 5),
        new(HairSalon, "Curl Up", "B3", South, 0, 14),
        new(PlaceKind.House, "Harbour View", "A3", West, 0, 22, Forecourt: 6),
        new(PlaceKind.House, "Hilltop Villa", "B6", South, 0, 28, Forecourt: 8),
        new(PlaceKind.House, "Park Corner", "B4", South, 0, 22, Forecourt: 6),
        new(PlaceKind.House, "Villa Seabreeze", "Beach", North, 232, 34, Forecourt: 9),
        new(Garage, "Garage 1", "D2", North, 0, 14, Forecourt: 3),
        new(Garage, "Garage 2", "A2", West, 0, 14, Forecourt: 3),
        new(Garage, "Garage 3", "B4", West, 0, 14, Forecourt: 3),
        new(Garage, "Garage 4", "A5", North, 0, 14, Forecourt: 3),
        new(Garage, "Garage 5", "C7", South, 0, 14, Forecourt: 3),
        new(Garage, "Garage 6", "F7", North, 0, 14, Forecourt: 3),
        new(Garage, "Garage 7", "E6", West, 0, 14, Forecourt: 3),
        new(Garage, "Garage 8", "H5", South, 0, 14, Forecourt: 3),
        new(Garage, "Garage 9", "H3", East, 0, 14, Forecourt: 3),
        new(Garage, "Garage 10", "G2", South, 0, 14, Forecourt: 3),
        new(Garage, "Garage 11", "H1", North, 0, 14, Forecourt: 3),
    ];

    /// <summary>The middle of a car that stands at the kerb, from the building line.</summary>
    const float AvenueKerb = -6.5f, CoastKerb = -6;

    /// <summary>Ground that stays free, in blocks and on streets.</summary>
    public static readonly Spot[] Spots =
    [
        new(HeroStart, "Park Gate", "C4", East, 0, 5),
        new(Casino, "Casino Aurora", "D1", East, 0, 6),
        new(FightClub, "Ring Hall", "G6", West, 0, 6),
        new(StuntTrack, "Air Tracks", "Airfield", South, -290, 12),

        // Among the ramps, with its back to the street.
        new(SkateboardShop, "Decks, Skate Park", "C1", South, 15.5f, 5, Turn: 180),

        // In the park, on the way from its gate to the avenue.
        new(LootShop, "Lucky Corner", "C4", East, -22, 6),

        // On the sand beside the pier, and between the gate of the park and its fountain.
        new(GiftTree, "Festival Ground", "Beach", North, -112, 17),
        new(SnowCorner, "Snow Corner", "C4", East, -15, 22),

        new(CashMachine, "Cash, Grand Avenue", "D3", East, 28, -0.7f),
        new(CashMachine, "Cash, Cobbler's Row", "B2", East, 12, -0.7f),
        new(CashMachine, "Cash, Coast Road", "E1", South, 25, -0.7f),
        new(CashMachine, "Cash, Foundry Street", "F4", East, 0, -0.7f),
        new(CashMachine, "Cash, Orchard Street", "B5", South, 20, -0.7f),
        new(CashMachine, "Cash, Station Street", "E7", South, -20, -0.7f),
        new(CashMachine, "Cash, Ridge Street", "H4", East, 10, -0.7f),

        new(Taxi, "Taxi, Casino", "D1", South, 10, -4),
        new(Taxi, "Taxi, Hospital", "E5", South, 34, -3),
        new(Taxi, "Taxi, Old Town", "B3", North, 10, -3),
        new(Taxi, "Taxi, Ring Hall", "G6", South, -20, -3),
        new(Taxi, "Taxi, Airfield", "C7", North, 20, -3),
        new(Taxi, "Taxi, Harbour", "G1", South, 10, -4),
        new(Taxi, "Taxi, Hills", "A6", West, 0, -3),
        new(Taxi, "Taxi, Ridge Street", "H4", East, -20, -3),
        new(Taxi, "Taxi, Old Town Beach", "A1", South, 20, -4),
        new(Taxi, "Taxi, Airfield Road", "H7", North, 0, -3),

        // Beside the crossing before the gate.
        .. Row(5, 8, Parking, "Parking, Park Gate", "C4", East, middle: 35),
        .. Row(7, 8, Parking, "Parking, Avenue South", "D2", East),
        .. Row(6, 8, Parking, "Parking, Old Town Beach", "A1", South, inset: CoastKerb),
        .. Row(6, 8, Parking, "Parking, Marina", "C1", South, inset: CoastKerb),
        .. Row(6, 8, Parking, "Parking, East Beach", "G1", South, -18, CoastKerb),
        .. Row(5, 8, Parking, "Parking, Gardens", "D6", East),
        .. Row(5, 8, Parking, "Parking, Museum", "E5", West),
        .. Row(5, 8, Parking, "Parking, Grand Avenue", "E4", West),
        .. Row(7, 8, Parking, "Parking, Downtown", "E3", West),
        .. Row(7, 8, Parking, "Parking, Old Town", "D3", East),
        .. Row(7, 8, Parking, "Parking, Avenue North", "E6", West),

        // At the kerb, where garbage trucks get at them.
        new(Dumpster, "Dumpster, Old Town Beach", "B1", South, -20, CoastKerb),
        new(Dumpster, "Dumpster, Casino", "D1", South, -30, CoastKerb),
        new(Dumpster, "Dumpster, Harbour", "H1", South, 0, CoastKerb),
        new(Dumpster, "Dumpster, Avenue South", "E1", West, 0, AvenueKerb),
        new(Dumpster, "Dumpster, Anchor Street", "E2", West, 0, AvenueKerb),
        new(Dumpster, "Dumpster, Coast Road", "E1", South, 10, CoastKerb),
        new(Dumpster, "Dumpster, Club", "F1", South, -30, CoastKerb),
        new(Dumpster, "Dumpster, Avenue North", "E7", West, 0, AvenueKerb),
        new(Dumpster, "Dumpster, Park Gate", "C4", East, -33, AvenueKerb),
        new(Dumpster, "Dumpster, Grand Avenue", "E4", West, 31, AvenueKerb),
        new(Dumpster, "Dumpster, Museum", "E5", West, 32, AvenueKerb),
        new(Dumpster, "Dumpster, Gardens", "D6", East, 31, AvenueKerb),

        new(Tank, "Tank, Airfield", "Airfield", South, 250, 22),
        new(Tank, "Tank, Harbour", "Harbour", North, -105, 20),
        new(Tank, "Tank, Landfill", "Landfill", West, 70, 16),
        new(Mech, "Mech, Landfill", "Landfill", West, -70, 16),
        new(Mech, "Mech, Airfield", "Airfield", South, 285, 22),
        new(Mech, "Mech, Harbour", "Harbour", North, -80, 20),
        new(Helicopter, "Helipad, Airfield", "Airfield", South, 200, 22),
        new(Helicopter, "Helipad, Harbour", "Harbour", North, 105, 20),
        new(Helicopter, "Helipad, Ring Hall", "G6", East, 0, 14),

        // Before the club, where the beach begins.
        new(ClownCar, "Giggler, Club Meteor", "F1", South, 22, CoastKerb, Turn: 90),

        new(PlaceKind.Boss, "Meadow", "C4", West, 30, 45),
        new(PlaceKind.Boss, "Quay", "Harbour", North, 0, 25),
        new(PlaceKind.Boss, "Apron", "Airfield", South, 120, 30),
        new(PlaceKind.Boss, "Long Beach", "Beach", North, 150, 20),

        new(Station, "Lantern Street Station", "B3", West, 0, -1.5f),
        new(Station, "Ring Hall Station", "G5", West, 0, -1.5f),
        new(AeroplaneDock, "Dock", "Airfield", South, -282, 62),
        new(PlaceKind.Landfill, "Dump", "Landfill", West, 0, 30),
    ];

    /// <summary>Width and depth that stay free around the middle of a spot.</summary>
    public static Vector2 Free(PlaceKind kind) => kind switch
    {
        CashMachine => new(1.4f, 1.4f),
        Taxi => new(5, 2),
        // The whole carpet.
        Casino => new(6, 10),
        Parking or ClownCar => new(2.4f, 6),
        Dumpster => new(2.6f, 2),
        Station => new(4, 2.4f),
        Tank or Mech => new(10, 12),
        Helicopter => new(18, 18),
        PlaceKind.Boss => new(32, 32),
        AeroplaneDock => new(50, 18),
        PlaceKind.Landfill => new(14, 14),
        GiftTree => new(17, 17),
        SnowCorner => new(11, 11),
        _ => new(6, 6),
    };

    /// <summary>
    /// Half the width in front of a building that stays free up to the kerb, so that its doors and gates can be reached.
    /// </summary>
    public static float Approach(PlaceKind kind) => kind switch
    {
        Garage => 3.5f,
        PlaceKind.House => 10,
        Hospital or PoliceStation => 5,
        Casino => 3.5f,
        WeaponShop or ClothesShop or SkateboardShop or DanceClub or HairSalon => 2.5f,
        // A crown would hide its name, which is as wide as a hangar's doors.
        AeroplaneShop => 7,
        _ => 0,
    };

    /// <summary>The same for what stands along the kerb: no tree hides the sign of a shop.</summary>
    public static float Outlook(PlaceKind kind) => kind switch
    {
        AeroplaneShop => 7,
        WeaponShop or ClothesShop or SkateboardShop or DanceClub or HairSalon => 4.5f,
        _ => Approach(kind),
    };

    /// <summary>Cars along the kerb of the avenue, pointing the way the traffic goes.</summary>
    static IEnumerable<Spot> Row(int count, float step, PlaceKind kind, string name, string block, Side side, float middle = 0,
        float inset = AvenueKerb)
    {
        for (var i = 0; i < count; i++)
            yield return new(kind, $"{name} {i + 1}", block, side, middle + (i - (count - 1) / 2f) * step, inset, Turn: 90);
    }
}
