namespace Views.Vehicles;

/// <summary>What small computers see of the city's vehicles.</summary>
public sealed class LightFleetView : VehicleView
{
    static readonly string[] fleet =
    [
        "hatchback", "saloon", "sportsCar", "clownCar", "pickup", "taxi", "policeCar", "van", "ambulance", "bus", "fireTruck",
        "garbageTruck",
    ];

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() =>
        {
            for (var i = 0; i < fleet.Length; i++)
                Resources.Load<SceneObject>($"PlainVehicles/{fleet[i]}")!.Instantiate(new(i * 3.4f, 0.05f, 0), Maths.Euler(0, 180));
        }),
        Stand(new(5, 1.8f, -5.4f), new(8.5f, 0.6f, 0)), Wait(0.5f), Picture("cars"),
        Stand(new(22, 2.6f, -8), new(29, 1.1f, 0)), Wait(0.1f), Picture("large"),
        Stand(new(12, 1.9f, 5.6f), new(8, 0.6f, 0)), Wait(0.1f), Picture("rear"),
    ];
}
