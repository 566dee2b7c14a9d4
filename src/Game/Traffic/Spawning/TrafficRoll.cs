/*
 * Draws the next kind of traffic by weighted chance and tells which type of driver it needs. Draw
 * filters the table by three flags, sums the shares that remain and walks them until the luck is
 * used up. DriverOf then maps the spawn type to the pool from which the driver comes.
 */
namespace App.Spawn;

/// <summary>What comes next in the traffic, and who drives it.</summary>
public readonly record struct TrafficRoll(VehicleCategory Category, VehicleSpawnType Type)
{
    /// <summary>Everybody's share, against the others'.</summary>
    static readonly (float Share, TrafficRoll Roll)[] cars =
    [
        (60, new(VehicleCategory.CommonCar, VehicleSpawnType.Default)),
        (5, new(VehicleCategory.SportCar, VehicleSpawnType.Default)),
        (20, new(VehicleCategory.PoliceCar, VehicleSpawnType.Police)),
        (15, new(VehicleCategory.TaxiCar, VehicleSpawnType.Default)),
        (20, new(VehicleCategory.AmbulanceCar, VehicleSpawnType.Ambulance)),
        (20, new(VehicleCategory.FiretruckCar, VehicleSpawnType.Firetruck)),
        (15, new(VehicleCategory.GarbageTruckCar, VehicleSpawnType.GarbageTruck)),
        (30, new(VehicleCategory.Motorbike, VehicleSpawnType.Default)),
        (1, new(VehicleCategory.Special, VehicleSpawnType.Default)),
        (10, new(VehicleCategory.Motorbike, VehicleSpawnType.Police)),
    ];

    public EnemyType Driver => DriverOf(Type);

    public static TrafficRoll Draw(bool hasFiretrucks, bool hasBikes, bool hasPolice)
    {
        var total = 0f;
        // Shares are weights, not percent: all together make 196, and without police and
        // motorbikes 136 remain. This filter must match that of the second loop.
        foreach (var (share, roll) in cars)
            total += IsAllowed(roll) ? share : 0;
        var luck = Chance.Range(0, total);
        // With everything allowed, a luck of 70 falls to 10, then 5, then -15, which picks the
        // police car.
        foreach (var (share, roll) in cars)
            if (IsAllowed(roll) && (luck -= share) <= 0)
                return roll;
        // Reached only if rounding leaves some luck over; the common car passes every filter.
        return cars[0].Roll;

        // A police motorbike needs both hasPolice and hasBikes.
        bool IsAllowed(TrafficRoll roll) =>
            (hasPolice || roll.Type != VehicleSpawnType.Police) && (hasFiretrucks || roll.Type != VehicleSpawnType.Firetruck)
            && (hasBikes || roll.Category != VehicleCategory.Motorbike);
    }

    public static EnemyType DriverOf(VehicleSpawnType type) => type switch
    {
        VehicleSpawnType.Police => EnemyType.Police,
        VehicleSpawnType.Ambulance => EnemyType.Rescuer,
        _ => EnemyType.Civil,
    };
}
