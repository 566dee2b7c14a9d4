namespace Views.Vehicles;

/// <summary>Every vehicle from its front and rear quarter, as somebody sees it who stands at the kerb.</summary>
public sealed class PortraitsView : VehicleView
{
    static readonly (string Id, float Distance)[] fleet =
    [
        ("hatchback", 2.9f), ("saloon", 3.2f), ("sportsCar", 3.1f), ("pickup", 3.6f), ("taxi", 3.2f), ("policeCar", 3.2f), ("van", 4.0f),
        ("ambulance", 4.0f),
        ("bus", 5.8f), ("fireTruck", 5.4f), ("garbageTruck", 5.4f), ("clownCar", 2.9f), ("motorbike", 1.8f), ("bicycle", 1.7f),
    ];

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() =>
        {
            for (var i = 0; i < fleet.Length; i++)
                Vehicle(fleet[i].Id, new(i * 14, 0.05f, 0), 180);
        }),
        Wait(0.6f), .. fleet.SelectMany((model, index) => Portrait(model.Id, index * 14, model.Distance)),
    ];

    static IEnumerable<Step> Portrait(string id, float x, float distance) =>
    [
        Stand(new(x + distance * 0.8f, 1.55f, -distance), new(x, 0.75f, 0)), Wait(0.04f), Picture(id + "-front"),
        Stand(new(x + distance * 0.75f, 1.7f, distance), new(x, 0.75f, 0)), Wait(0.04f), Picture(id + "-rear"),
    ];
}
