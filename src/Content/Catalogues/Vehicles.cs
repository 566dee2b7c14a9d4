/*
 * Sorts the vehicles into the lists of the vehicle settings, by kind and by use. Vehicle makes the
 * ordinary entries and Airplane those with prices; both hand a fresh item to Named, which fills in
 * what they have in common. The id also leads to the prefab, so it has to match the name under
 * Vehicles.
 */
using Content.Money;
using Content.Ui;
using Content.Vehicles.Assembly;

namespace Content.Catalogues;

static class Vehicles
{
    /// <summary>
    /// The lists ending in AI have entries with ids of their own. The enemyTank shares the name
    /// Badger with the tank but loads another prefab.
    /// </summary>
    [Asset(SettingsManager.VehicleSettingsPath)]
    static VehicleSettings Catalogue() => new()
    {
        commonCars = [Vehicle("hatchback", "Pebble"), Vehicle("saloon", "Marlow"), Vehicle("pickup", "Packer", isOversize: true),
            Vehicle("van", "Pelican", isOversize: true), Vehicle("bus", "Line 12", isOversize: true)],
        sportCars = [Vehicle("sportsCar", "Comet")],
        policeCars = [Vehicle("policeCar", "Watchman")],
        taxiCars = [Vehicle("taxi", "Taxi")],
        ambulanceCars = [Vehicle("ambulance", "Ambulance", isOversize: true)],
        firetruckCars = [Vehicle("fireTruck", "Fire engine", isOversize: true)],
        garbageTruckCars = [Vehicle("garbageTruck", "Garbage truck", isOversize: true)],
        motorbikes = [Vehicle("motorbike", "Wasp", VehicleType.Bike)],
        skateboards =
            [Vehicle("skateboard", "Street board", VehicleType.Skateboard), Vehicle("longboard", "Longboard", VehicleType.Skateboard),
            Vehicle("trickboard", "Trick board", VehicleType.Skateboard)],
        bicycles = [Vehicle("bicycle", "Bicycle", VehicleType.Bicycle)],
        gyroboards = [Vehicle("gyroboard", "Gyroboard", VehicleType.Gyroboard)],
        airplanes = [Airplane("propellerPlane", "Sandpiper", Economy.PriceOf("propellerPlane"))],
        tanks = [Vehicle("tank", "Badger", VehicleType.Tank, isOversize: true),
            Vehicle("acidTank", "Toad", VehicleType.Tank, isOversize: true),
            Vehicle("sprayTank", "Newt", VehicleType.Tank, isOversize: true),
            Vehicle("wheeledTank", "Hare", VehicleType.Tank, isOversize: true)],
        mechs = [Vehicle("mech", "Strider", VehicleType.Mech, isOversize: true),
            Vehicle("rollerMech", "Tumbler", VehicleType.Mech, isOversize: true)],
        helicopters = [Vehicle("helicopter", "Dragonfly", VehicleType.Helicopter, isOversize: true)],
        special = [Vehicle("clownCar", "Giggler")],
        tanksAI = [Vehicle("enemyTank", "Badger", VehicleType.Tank, isOversize: true)],
        mechsAI = [Vehicle("enemyMech", "Strider", VehicleType.Mech, isOversize: true)],
        airplanesAI = [Airplane("trafficPlane", "Albatross", price: 0)],
    };

    /// <summary>
    /// Without a type it is a car of normal size, so anything else has to say so.
    /// </summary>
    static VehicleSettingsItem Vehicle(string id, string name, VehicleType type = VehicleType.Car, bool isOversize = false) =>
        Named(new VehicleSettingsItem(), id, name, type, isOversize);

    /// <summary>
    /// Both fees are whole-number divisions that round down: a price of 25000 gives 500 and 250,
    /// one below 100 gives a repair price of 0. The plane of the traffic has price 0, hence no
    /// fees. Planes are always oversize.
    /// </summary>
    static AirplaneSettingsItem Airplane(string id, string name, int price) =>
        Named(new AirplaneSettingsItem
            { price = price, respawnPrice = price / 50, repairPrice = price / 100, image = UiKit.Icon("Plane") },
            id, name, VehicleType.Airplane, isOversize: true);

    /// <summary>
    /// Generic so that the caller gets back the type it passed in; an airplane keeps its price
    /// fields without a cast.
    /// </summary>
    static T Named<T>(T vehicle, string id, string name, VehicleType type, bool isOversize) where T : VehicleSettingsItem
    {
        vehicle.id = id;
        vehicle.name = name;
        vehicle.type = type;
        vehicle.isOversize = isOversize;
        // Renaming an id moves this path too, and the plain prefab's path below is made from the
        // same id.
        vehicle.deformablePrefab = $"Vehicles/{id}";
        // Everything else is light as it is.
        vehicle.nonDeformablePrefab = type is VehicleType.Car or VehicleType.Bike or VehicleType.Bicycle
            ? PlainVehicleAttribute.PathOf(id) : "";
        return vehicle;
    }
}
