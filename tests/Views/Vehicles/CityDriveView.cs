using App.Vehicles;
using Content.City.Plan;

namespace Views.Vehicles;

/// <summary>The hero takes the car at the gate, drives down the avenue with the game's own camera and knocks a lamp over.</summary>
public sealed class CityDriveView : View
{
    SceneObject car = null!;

    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(3),
        Do(() =>
        {
            var place = CityLayout.Places.First(place => place.Kind == PlaceKind.Parking).Position;
            car = World.FindAll<CarController>().MinBy(found => Vector3.Distance(found.Transform.Position, place))!.Object;
            Put(car.Find<VehicleComponents>()!.handleTrigger!.Position, 90)(null!);
        }),
        Wait(0.5f), Picture("parked"), Press(Key.E, 0.1f), Wait(4.5f), Picture("seated"), Hold(Key.W), Wait(3), Picture("driving"),
        Hold(Key.D), Wait(0.7f), Release(Key.D), Film("lamp", frames: 6, secondsBetween: 0.3f), Release(Key.W), Picture("end"),
    ];
}
