using Content.City.Ground;
using Content.City.Plan;
using static Content.Things.Placing;

namespace Content.Jobs;

/// <summary>Where people get into taxis and buses and out again, and where the hospital takes patients in.</summary>
static class TaxiRanks
{
    /// <summary>Metres from somebody at the kerb to the middle of the lane before him.</summary>
    const float ToLane = 3.5f;

    public static SceneObject Build()
    {
        var hospital = Spot(CityLayout.Place(PlaceKind.Hospital), ahead: 6);
        return new("Taxi ranks")
        {
            Components = { new TaxiSpots { hospitalSpot = hospital.Find<TaxiSpot>() } },
            Children = { hospital, CityLayout.Places.Where(place => place.Kind == PlaceKind.Taxi).Select(place => Spot(place, ToLane)) },
        };
    }

    /// <param name="ahead">Metres to where the vehicle stops.</param>
    static SceneObject Spot(Place place, float ahead)
    {
        var waiting = new SceneObject("Waiting");
        var light = Resources.Load<SceneObject>("Effects/ObjectiveMark")!.Copy().At(0, 0, ahead);
        light.Active = false;
        return new SceneObject(place.Name)
        {
            Components = { new TaxiSpot { waiterSpawnPosition = waiting.Transform, spotObject = light, Enabled = false } },
            Children = { waiting, light },
        }.At(place.Position with { Y = BlockSlab.Height }, place.Yaw);
    }
}
