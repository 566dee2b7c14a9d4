using App.Player;
using App.Vehicles;
using Content.City.Plan;

namespace Views.Vehicles;

/// <summary>Round a corner of the city on the motorbike with the throttle held, as the player sees it.</summary>
public sealed class HeldKeysView : View
{
    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(2), Do(Mount), Wait(2), Hold(Key.W), Wait(2.2f), Hold(Key.A), Film("corner", frames: 6, secondsBetween: 0.25f),
        Release(Key.A), Film("on", frames: 3, secondsBetween: 0.4f),
    ];

    /// <summary>In the avenue, before the crossing at the gate.</summary>
    static void Mount()
    {
        var start = CityLayout.Places.First(place => place.Kind == PlaceKind.Parking);
        var way = Maths.Euler(0, start.Yaw);
        var bike = Resources.Load<SceneObject>("Vehicles/motorbike")!.Instantiate(start.Position
            + Vector3.Transform(new(-3.5f, 0.05f, -14), way), way);
        World.FindByTag(Tags.Player)!.Find<BikeDriver>()!.RunDirectlySitting(bike.Find<VehicleComponents>()!);
    }
}
