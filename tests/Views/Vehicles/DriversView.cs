using App.Player;
using App.Vehicles;

namespace Views.Vehicles;

/// <summary>Somebody at the wheel of everything that the city drives, seen through the window.</summary>
public sealed class DriversView : VehicleView
{
    static readonly string[] fleet = ["hatchback", "saloon", "sportsCar", "pickup", "van", "bus", "fireTruck"];

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() =>
        {
            for (var i = 0; i < fleet.Length; i++)
            {
                Vehicle(fleet[i], new(i * 14, 0.05f, 0));
                Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(i * 14 + 4, 0, 0), Quaternion.Identity);
            }
        }),
        Wait(0.5f),
        Do(() =>
        {
            var people = World.FindAll<VehicleComponents>().OrderBy(hub => hub.Transform.Position.X)
                .Zip(World.FindAll<CarDriver>().Where(driver => !driver.isPlayer).OrderBy(driver => driver.Transform.Position.X));
            foreach (var (hub, person) in people.ToArray())
                person.FindAll<AbstractVehicleDriver>().Find(driver => driver.DriverType == hub.type)!.RunDirectlySitting(hub);
        }),
        Wait(1.2f), .. fleet.SelectMany((id, index) => Seated(id, index * 14)),
    ];

    static IEnumerable<Step> Seated(string id, float x)
    {
        var high = id switch { "van" => 0.4f, "bus" or "fireTruck" => 0.7f, _ => 0 };
        var ahead = id switch { "van" => 1.1f, "bus" => 3.1f, "fireTruck" => 2.2f, _ => 0 };
        return
        [
            Stand(new(x - 2, 1.45f + high, ahead + 1.5f), new(x - 0.3f, 0.85f + high, ahead)), Wait(0.04f), Picture(id + "-front"),
            Stand(new(x - 2.1f, 1.3f + high, ahead - 0.2f), new(x - 0.3f, 0.8f + high, ahead + 0.1f)), Wait(0.04f), Picture(id + "-rear"),
        ];
    }
}
