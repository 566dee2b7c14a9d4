using App.Vehicles;
using Content.City.Plan;

namespace Views.Vehicles;

/// <summary>The car at the gate where a new game begins, and a drive along the avenue.</summary>
public sealed class ParkedView : View
{
    SceneObject car = null!;

    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1),
        Do(() => car = World.FindAll<CarController>()[0].Object),
        Behind(-4, 2, -6), Wait(0.2f), Picture("parked"),
        Do(() => car.Find<VehicleModesHandler>()!.SetMode(VehicleMode.Player)),
        Do(() => car.Find<CarStopper>()!.Enabled = false),
        Hold(Key.W), Wait(3), Behind(0, 1.9f, -6.5f), Wait(0.02f), Picture("driving"), Release(Key.W),
    ];

    Step Behind(float right, float up, float ahead) => Do(() =>
    {
        var eye = World.FindByName("Viewer").OrNull() ?? World.Place(new SceneObject("Viewer")
            { Tag = App.Tags.MainCamera, Components = { new Camera { farClip = CityPlan.Sight } } });
        foreach (var camera in World.FindAll<Camera>())
            camera.Enabled = camera.Object == eye;
        eye.Transform.Position = car.Transform.TransformPoint(new(right, up, ahead));
        eye.Transform.LookAt(car.Transform.Position + new Vector3(0, 0.8f, 0));
    });
}
