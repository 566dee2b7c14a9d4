/*
 * Tags the sites and spots of CityPlaces, whose switches choose clearances by kind; a kind without
 * its own arm there gets the default.
 */
namespace Content.City.Plan;

/// <summary>What the game will need a place for.</summary>
public enum PlaceKind
{
    HeroStart,
    Hospital,
    PoliceStation,
    WeaponShop,
    ClothesShop,
    SkateboardShop,
    LootShop,
    AeroplaneShop,
    CashMachine,
    House,
    Garage,
    Casino,
    DanceClub,
    HairSalon,
    FightClub,
    StuntTrack,
    Taxi,
    Parking,
    Dumpster,
    Tank,
    Mech,
    Helicopter,
    Boss,
    Station,
    AeroplaneDock,
    Landfill,
    ClownCar,
}
