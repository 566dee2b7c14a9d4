using Content.City.Plan;

namespace Views.Vehicles;

/// <summary>What stands at the kerbs around the place where a new game begins.</summary>
public sealed class ParkedView : VehicleView
{
    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
        [Wait(4), From(new(-13, 2.6f, 1), new(2, 0.3f, 7)), Wait(0.1f), Picture("gate"), From(new(-22, 7, 14), new(-40, 0, 8)), Wait(0.1f),
            Picture("avenue")];

    static Step From(Vector3 at, Vector3 lookAt)
    {
        var start = CityLayout.Place(PlaceKind.HeroStart);
        var turn = Maths.Euler(0, start.Yaw);
        return Stand(start.Position + Vector3.Transform(at, turn), start.Position + Vector3.Transform(lookAt, turn));
    }
}
