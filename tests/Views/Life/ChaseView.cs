using App;
using App.Core;
using App.Player;
using App.Vehicles;
using Content.City.Plan;
using Views.Effects;

namespace Views.Life;

/// <summary>Three stars: the hero takes a car and drives down the avenue; the police come after him and get him when he stops.</summary>
public sealed class ChaseView : View
{
    VehicleComponents car = null!;

    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(9), Do(GoToCar), Wait(0.5f), Do(() => World.Find<CrimeManager>()!.SetCrime(400)), Press(Key.E), Wait(4.5f), Picture("wanted"),
        Hold(Key.W), Wait(2), Release(Key.W), Await(() => Gap() < 10, 40), Hold(Key.W), Wait(1.2f),
        LookBack, Picture("chased"), Wait(1), LookBack, Picture("chased2"), Release(Key.W), Hold(Key.Space), Wait(3), LookBack, Picture("stopped"),
        Await(() => World.Find<CrimeManager>()!.Busted, 60), LookBack, Picture("busted"),
    ];

    static Step Await(Func<bool> condition, float seconds) => stage =>
    {
        for (var waited = 0f; !condition() && waited < seconds; waited += 0.2f)
            stage.Play(0.2f);
    };

    void GoToCar()
    {
        var place = CityLayout.Places.First(place => place.Kind == PlaceKind.Parking).Position;
        car = World.FindAll<CarController>().MinBy(found => Vector3.Distance(found.Transform.Position, place))!.Find<VehicleComponents>()!;
        Put(car.handleTrigger!.Position, 90)(null!);
    }

    /// <summary>From before his bonnet, at what comes behind him.</summary>
    void LookBack(Stage stage)
    {
        var (place, yaw) = (car.Transform.Position, car.Transform.EulerAngles.Y);
        Watching.From(place + Vector3.Transform(new(-2.7f, 1.9f, 6.5f), Maths.Euler(0, yaw)), yaw + 160, 5);
        stage.Play(0.02f);
    }

    float Gap() => World.FindAll<PoliceCarAI>().Where(police => police.sirene.OrNull()?.Running == true)
        .Select(police => Vector3.Distance(police.Transform.Position, car.Transform.Position)).DefaultIfEmpty(999).Min();
}
