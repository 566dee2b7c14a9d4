using Content.City.Ground;
using Content.City.Plan;
using static Content.Quests.Errand;
using static Content.Quests.QuestThings;
using static Content.Things.Placing;

namespace Content.Quests.Tales;

/// <summary>Work that there is always more of.</summary>
static class GusErrands
{
    /// <summary>Of the avenue, near Gus: the vehicles stand there that he lends.</summary>
    static readonly Vector3 atKerb = new(646.5f, 0.2f, 581);

    public static SceneObject[] All() => [AgainstTheClock(), SpareParts(), HotSoup(), Windfall(), LostProperty(), RosasRent()];

    /// <summary>A lap through the old town, and then the bumper: crates on the beach, which are there to be hit.</summary>
    static SceneObject AgainstTheClock()
    {
        var beach = new Vector3(505, 0.2f, 262);
        var crates = Crates(beach, (-7, 6), (5, 2), (-3, -3), (8, -7), (-9, -9), (1, -11));
        return Quest("againstTheClock",
            new ObjectiveUseVehicle { vehicleToSpawnID = "sportsCar" }.Step(322552, atKerb, 180).Told(Speakers.Gus, 322553),
            new ObjectiveDriveTo { reachDistance = 11 }.Step(322554, default, 0,
                Waypoint(4, 2), Waypoint(1, 2), Waypoint(1, 0), Spot(new ObjectiveWaypoint(), beach.X, 297)).Within(150),
            new ObjectiveDestroyBreakableItems { targetsContainer = crates, amount = 3, disableDefaultEffect = true }.Step(322556, beach)
                .Phoned(Speakers.Gus, 322557).Within(240),
            Moment(),
            Call(Speakers.Gus, 322559)).Among(crates);
    }

    static SceneObject SpareParts()
    {
        var yard = new ObjectiveDeliverVehicle
        {
            deliveryData = [new() { VehicleType = VehicleType.Car, Amount = 2 }, new() { VehicleType = VehicleType.Bike, Amount = 1 }]
        }
            .Step(322602, By(PlaceKind.Garage, 0, 0, 5)).Told(Speakers.Gus, 322603);
        // From the street to the garage's back wall; else bullets and the rope would end on it.
        yard.Layer = Layers.IgnoreRaycast;
        return Quest("spareParts", yard.With(new BoxCollider { isTrigger = true, center = new(0, 1.5f, -6), size = new(16, 4, 22) }),
            Call(Speakers.Gus, 322605));
    }

    /// <summary>The pepper is hot, too: the police are after it, and get the last pot.</summary>
    static SceneObject HotSoup()
    {
        var carpet = By(PlaceKind.Casino, 0, -4, 5);
        return Quest("hotSoup",
            new ObjectiveDeliverTo().Step(322652, By(PlaceKind.Taxi, 1, 4, -1), 180).Told(Speakers.Gus, 322653).Within(90),
            new ObjectiveDeliverTo().Step(322654, By(PlaceKind.Station, 1, 3, -1), 270).Within(90),
            new ObjectiveDeliverTo().Step(322656, carpet, 90).Within(120),
            // Else Gus's name stands before whoever has just got his soup.
            Moment(),
            new ObjectiveCrime { numberOfStars = 2 }.Step(carpet),
            new ObjectiveGoTo { minDistance = 4, isChased = true }.Step(322660, By(PlaceKind.PoliceStation, 0, 0, 5))
                .Phoned(Speakers.Gus, 322661).Within(120),
            new ObjectiveCrime().Step(By(PlaceKind.PoliceStation, 0, 0, 5)),
            Words(Speakers.Sergeant, 322665));
    }

    /// <summary>For those who climb and fly. The last parcel has found other friends.</summary>
    static SceneObject Windfall()
    {
        var corner = new Vector3(735, BlockSlab.Height, 583);
        return Quest("windfall",
        [
            .. Collect(322702, [.. Roofs("E3", "E4")]).Select(static parcel => parcel.Within(90)).ToArray().Told(Speakers.Gus, 322703),
            .. Meet(322704, corner, Speakers.Postman, 322707),
            .. Collect(322708, Pickup("Parcel", new(767, 0.15f, 545))).AfterFight(),
            BackTo(322710, Givers.Gus),
            Words(Speakers.Gus, 322713),
        ]).Among(Scene(Occasions.Postman().At(corner), Occasions.PostCart().At(corner + new Vector3(1.3f, 0, -0.6f), 20)));
    }

    /// <summary>It has an owner after all, and he has somewhere to be.</summary>
    static SceneObject LostProperty()
    {
        var (seats, robin) = (Spot(new SpawnPoint(), 0, -9), Cast.Robin);
        return Quest("lostProperty",
            new ObjectiveUseVehicle { vehicleToSpawnID = "hatchback" }.Step(322802, atKerb, 180).Told(Speakers.Gus, 322803),
            new ObjectivePickupPassenger { stopDistance = 14, runToVehicle = true, passengerOnScene = robin }
                .Step(322804, By(PlaceKind.Taxi, 2, 5, 0.6f), 0, robin),
            new ObjectiveDropOffPassenger { minDistance = 12, passengerGoTo = seats.Transform, runToPosition = true }
                .Step(322806, new(600, 0.15f, 292), 0, seats).Told(Speakers.Robin, 322807).Within(180),
            new ObjectiveGarage { garageNum = 0 }.Step(322808, By(PlaceKind.Garage, 0, 0, 2)).Told(Speakers.Robin, 322809),
            Call(Speakers.Gus, 322811))
            .Among(Scene(Occasions.Wedding().At(600, 0.15f, 279)));
    }

    /// <summary>Any vehicle that serves the city will do, once he knows how. Then it only has to reach the right hands.</summary>
    static SceneObject RosasRent()
    {
        var home = By(PlaceKind.House, 2, -6, 2);
        var landlordsPlace = home + new Vector3(6, 0, -1);
        var rosa = Occasions.Rosa().At(home - Vector3.UnitZ * 0.5f, 180);
        SceneObject[] scene = [rosa, Occasions.Landlord().At(landlordsPlace, 260), Occasions.Belongings().At(home, 180)];
        foreach (var one in scene)
            one.Lingering().Active = false;
        return Quest("rosasRent",
        [
            new ObjectiveUseVehicle { vehicleToSpawnID = "taxi" }.Step(322852, atKerb, 180).Told(Speakers.Gus, 322853),
            new ObjectiveSetActive { active = true, objectsOnScene = scene }.Step(home),
            new ObjectiveEarnMoney { earnAmount = 40, disableDefaultEffect = true, isVisbleOnMap = false }
                .Step(322854, atKerb),
            .. Meet(322856, rosa.Transform.Position, Speakers.Rosa, 322859),
            new ObjectiveGoTo { minDistance = 2.2f }.Step(322860, landlordsPlace),
            Words(Speakers.Rosa, 322863),
            Call(Speakers.Gus, 322865),
        ]).Against(scene);
    }

    /// <summary>Parcels that a storm has taken up there; every third house has one.</summary>
    static IEnumerable<SceneObject> Roofs(params string[] blocks)
    {
        // Metres, above the highest roof: from there they sink onto what is below.
        const float Sky = 250;
        foreach (var block in blocks)
        {
            var ground = CityLayout.Block(block).Ground;
            var lots = CityLayout.Lots.Where(lot => ground.Contains(lot.Ground.Point(0, lot.Depth / 2))).ToArray();
            for (var i = 0; i < lots.Length; i += 3)
                yield return PickupOnTop("Parcel",
                    lots[i].Ground.Point(0, (lots[i].Forecourt + lots[i].Depth) / 2, Sky));
        }
    }

    static SceneObject Waypoint(int column, int row) => Spot(new ObjectiveWaypoint(), Crossing(column, row).X, Crossing(column, row).Z);
}
