namespace Views.Vehicles;

/// <summary>Everything that can be driven or ridden, in a row.</summary>
public sealed class FleetView : VehicleView
{
    static readonly (string Id, float Room)[] fleet =
    [
        ("skateboard", 1.4f), ("gyroboard", 1.4f), ("bicycle", 1.6f), ("motorbike", 2.1f), ("hatchback", 2.9f), ("saloon", 2.9f),
        ("sportsCar", 2.9f),
        ("policeCar", 2.9f), ("taxi", 2.9f), ("pickup", 3.1f), ("van", 3.2f), ("ambulance", 3.3f), ("bus", 3.6f), ("fireTruck", 3.7f),
        ("garbageTruck", 3.6f),
    ];

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() =>
        {
            var x = 0f;
            foreach (var (id, room) in fleet)
            {
                Vehicle(id, new(x, 0.05f, 0), 180);
                x += room;
            }
        }),
        Stand(new(-4, 5.5f, -13), new(16, 0, 6)), Wait(0.8f), Picture("front"),
        Stand(new(2.6f, 1.7f, -4.2f), new(2.6f, 0.5f, 0)), Wait(0.1f), Picture("small"),
        Stand(new(7, 1.9f, -6), new(11.5f, 0.6f, 0)), Wait(0.1f), Picture("cars"),
        Stand(new(24, 2.6f, -9), new(32, 1.3f, 0)), Wait(0.1f), Picture("large"),
        Stand(new(41, 4, 11), new(26, 0.8f, 0)), Wait(0.1f), Picture("rear"),
    ];
}
