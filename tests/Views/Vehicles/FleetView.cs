namespace Views.Vehicles;

public sealed class FleetView : VehicleView
{
    static readonly string[] fleet = ["saloon"];

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() =>
        {
            for (var i = 0; i < fleet.Length; i++)
                Vehicle(fleet[i], new(i * 3.6f - (fleet.Length - 1) * 1.8f, 0.05f, 0), 180);
        }),
        Stand(new(-5, 1.9f, -6.2f), new(0, 0.6f, 0)),
        Wait(1.5f),
        Picture("front"),
        Stand(new(4.4f, 1.7f, 6), new(0, 0.6f, 0)),
        Wait(0.1f),
        Picture("rear"),
        Stand(new(-6, 0.9f, 0), new(0, 0.7f, 0)),
        Wait(0.1f),
        Picture("side"),
        Stand(new(2.2f, 1.6f, 1.0f), new(0.1f, 0.9f, -0.3f)),
        Wait(0.1f),
        Picture("inside"),
    ];
}
