using Content.City.Plan;
using static Content.Quests.Errand;
using static Content.Quests.QuestThings;

namespace Content.Quests.Tales;

/// <summary>Work that there is always more of.</summary>
static class GusErrands
{
    public static SceneObject[] All() => [AgainstTheClock(), SpareParts(), HotSoup(), Windfall(), LostProperty(), RosasRent()];

    static SceneObject AgainstTheClock() => Quest("againstTheClock",
        new ObjectiveUseVehicle { vehicleToSpawnID = "sportsCar" }.Step(new(646.5f, 0.2f, 581), 180).Told(Speakers.Gus),
        new ObjectiveDriveTo { reachDistance = 11 }.Step(default, 0,
            Waypoint(4, 2), Waypoint(4, 0), Waypoint(2, 0), Waypoint(2, 3), Waypoint(4, 3)).Within(150));

    static SceneObject SpareParts()
    {
        var yard = new ObjectiveDeliverVehicle
        {
            deliveryData = [new() { VehicleType = VehicleType.Car, Amount = 2 }, new() { VehicleType = VehicleType.Bike, Amount = 1 }]
        }
            .Step(By(PlaceKind.Garage, 0, 0, 5)).Told(Speakers.Gus);
        return Quest("spareParts", yard.With(new BoxCollider { isTrigger = true, center = new(0, 1.5f, 0), size = new(16, 4, 10) }));
    }

    static SceneObject HotSoup() => Quest("hotSoup",
        new ObjectiveDeliverTo().Step(By(PlaceKind.Taxi, 1, 4, -1), 180).Told(Speakers.Gus).Within(90),
        new ObjectiveDeliverTo().Step(By(PlaceKind.Station, 1, 3, -1), 270).Within(90),
        new ObjectiveDeliverTo().Step(new(934, 0.15f, 282), 0).Within(120));

    /// <summary>For those who climb and fly.</summary>
    static SceneObject Windfall() => Quest("windfall",
        new ObjectiveCollect { disableDefaultEffect = true }.Step(CityLayout.Block("E3").Ground.Center, 0, [.. Roofs("E3", "E4")])
            .Told(Speakers.Gus).Within(240));

    static SceneObject LostProperty() => Quest("lostProperty",
        new ObjectiveUseVehicle { vehicleToSpawnID = "hatchback" }.Step(new(646.5f, 0.2f, 581), 180).Told(Speakers.Gus),
        new ObjectiveGarage { garageNum = 0 }.Step(By(PlaceKind.Garage, 0, 0, 2)));

    /// <summary>Any vehicle that serves the city will do, once he knows how.</summary>
    static SceneObject RosasRent() => Quest("rosasRent",
        new ObjectiveUseVehicle { vehicleToSpawnID = "taxi" }.Step(new(646.5f, 0.2f, 581), 180).Told(Speakers.Gus),
        new ObjectiveEarnMoney { earnAmount = 150, disableDefaultEffect = true, isVisbleOnMap = false }.Step(new(646.5f, 0.2f, 581)));

    /// <summary>Parcels that a storm has taken up there; every third house has one.</summary>
    static IEnumerable<SceneObject> Roofs(params string[] blocks)
    {
        const float Sky = 250;
        foreach (var block in blocks)
        {
            var ground = CityLayout.Block(block).Ground;
            var lots = CityLayout.Lots.Where(lot => ground.Contains(lot.Ground.Point(0, lot.Depth / 2))).ToArray();
            for (var i = 0; i < lots.Length; i += 3)
                yield return FindOnTop("Parcel",
                    lots[i].Ground.Point(0, (lots[i].Forecourt + lots[i].Depth) / 2, Sky) - CityLayout.Block("E3").Ground.Center);
        }
    }

    static SceneObject Waypoint(int column, int row) => Spot(new ObjectiveWaypoint(), Crossing(column, row).X, Crossing(column, row).Z);
}
