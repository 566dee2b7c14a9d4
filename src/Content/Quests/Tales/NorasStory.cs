using Content.City.Ground;
using Content.City.Landmarks;
using Content.City.Plan;
using static Content.Quests.Errand;
using static Content.Quests.QuestThings;
using static Content.Things.Placing;

namespace Content.Quests.Tales;

/// <summary>A reporter, a lighthouse that has gone dark, and a lady who buys up every cellar by the sea.</summary>
static class NorasStory
{
    /// <summary>On the casino's roof.</summary>
    public static Vector3 Skylight { get; } = new(604, 9.7f, 334);

    public static SceneObject[] All() => [RunawayPages(), DarkLighthouse(), Insurance(), VanWithoutNumber(), Bookkeeper(), BelowTheTide()];

    /// <summary>Walking, talking, climbing and driving, each once, and all of it in sight of the park gate.</summary>
    static SceneObject RunawayPages() => Quest("runawayPages",
    [
        BackTo(322002, Givers.Nora, accepted: 322022),
        Words(Speakers.Nora, 322005),
        // The first one is in the picture when she has spoken, the last one lies at her feet.
        .. Collect(322006, Page(8.5f, -5), Page(1.5f, -13), Page(-10, -16), Page(-3, -7), Page(-6, 3), Page(5, 1)),
        .. Meet(322008, Cast.Reader, Speakers.Reader, 322011).Told(Speakers.Nora, 322009),
        // On the near side of its roof: whoever lets go above it flies on by some fifteen metres.
        .. Collect(322012, PickupOnTop("Page", new(682, 61, 661))),
        Call(Speakers.Nora, 322015, about: Lighthouse.Lamp),
        new ObjectiveUseVehicle { vehicleToSpawnID = "hatchback" }.Step(322014, new(647.1f, 0.2f, 648), 180),
        .. Meet(322016, Cast.Printer, Speakers.Printer, 322019),
        Call(Speakers.Nora, 322021),
        ToNora(322022),
    ]);

    /// <summary>The boat comes when the hero is there to see it.</summary>
    static SceneObject DarkLighthouse()
    {
        var edge = new Vector3(1004, 0.15f, 209);
        SceneObject[] boat = [Passing(Smugglers(), metresPerSecond: 7,
            new(106, 0, -49), new(46, 0, -21), new(-1, 0, -8), new(-34, 0, -23), new(-104, 0, -41), new(-444, 0, -89))
            .At(edge.X, CityPlan.SeaLevel, edge.Z).Lingering(300)];
        var quest = Quest("darkLighthouse",
        [
            .. Meet(322052, Cast.Foreman, Speakers.Foreman, 322055).Told(Speakers.Nora, 322053),
            new ObjectiveGoTo { minDistance = 5 }.Step(322056, edge),
            // Nobody can look like cargo and run from the police.
            new ObjectiveCrime().Step(edge),
            new ObjectiveSetActive { active = true, objectsOnScene = boat }.Step(edge),
            new ObjectiveWait { maxDistance = 20, failDistance = 60 }.Step(322060, edge).Within(17),
            .. Collect(322062, Pickup("Parcel", edge + new Vector3(-13, 0, -1.5f))),
            ToNora(322064),
            Words(Speakers.Nora, 322067),
        ]);
        quest.Components.Add(new QuestCast { members = boat });
        return quest.Among(boat);
    }

    /// <summary>The men come around the corner of Meadow Street when the hero is there to see them.</summary>
    static SceneObject Insurance()
    {
        var shop = By(PlaceKind.ClothesShop, 0, 0, 4.5f);
        var men = Collectors(90, new(629, 0.15f, 581), new(626, 0.15f, 582), new(623, 0.15f, 581));
        return Quest("insurance",
        [
            new ObjectiveGoTo { minDistance = 14 }.Step(322102, shop).Told(Speakers.Nora, 322103),
            .. Beat(322106, men, shop, 240),
            .. Meet(322110, Cast.Tailor, Speakers.Tailor, 322113),
            new ObjectiveKillTarget { isTough = true }.Step(322114, By(PlaceKind.HairSalon, 0, 1, 4), 0, Thugs((-4, 1))),
            ToNora(322116),
            Words(Speakers.Nora, 322119),
        ]).Against(men);
    }

    /// <summary>It comes down the avenue behind whoever waits, passes him, and stands before the casino when the time is up.</summary>
    static SceneObject VanWithoutNumber()
    {
        const float Allowed = 180;
        var casino = Spot(new SpawnPoint(), 0, 0).At(By(PlaceKind.Casino, 0, 0, -9), CityLayout.Place(PlaceKind.Casino).Yaw);
        return Quest("vanWithoutNumber",
        [
            new ObjectiveGoTo { minDistance = 10 }.Step(322152, new(643, 0.15f, 602)).Told(Speakers.Nora, 322153),
            new ObjectiveFollowVehicle
            {
                vehicleToSpawnID = "van", successDistance = Allowed, autoFailDistance = Allowed, destination = casino.Transform,
                hideTimeLimit = true,
            }.Step(322154, new(650.75f, 0, 660), 180).Within(180),
            .. Collect(322156, Pickup("Page", new(626, 0.15f, 342))).AfterParking().Phoned(Speakers.Nora, 322157),
            .. Meet(322158, Cast.Doorman, Speakers.Doorman, 322161).AfterRide(),
            new ObjectiveGoTo { minDistance = 3 }.Step(322162, Skylight),
            Moment(),
            Call(Speakers.Nora, 322165),
        ]).Among(casino);
    }

    /// <summary>She counts for Crane, and would rather count for a judge.</summary>
    static SceneObject Bookkeeper()
    {
        var (door, ada) = (Spot(new SpawnPoint(), 0, 5.5f), Cast.Bookkeeper);
        return Quest("bookkeeper",
            new ObjectiveUseVehicle { vehicleToSpawnID = "saloon" }.Step(322202, new(636, 0.2f, 305), 270).Told(Speakers.Nora, 322203),
            new ObjectivePickupPassenger { stopDistance = 14, runToVehicle = true, passengerOnScene = ada }
                .Step(322204, new(592, 0.15f, 308), 180, ada.At(new(0, 0, -2))),
            new ObjectiveDropOffPassenger { minDistance = 12, passengerGoTo = door.Transform }
                .Step(322206, new(599.5f, 0.15f, 494), 0, door).Told(Speakers.Bookkeeper, 322207).Within(180),
            Call(Speakers.Nora, 322209));
    }

    /// <summary>
    /// What Crane digs for lies deeper than her pumps, and it has been woken. The pumps stand ready before the hero comes, with their
    /// guards. Whoever else died there would bring the police.
    /// </summary>
    static SceneObject BelowTheTide()
    {
        var (quay, meadow) = (new Vector3(927, 0.15f, 264), By(PlaceKind.Boss, 0, 0, 0));
        var crates = Crates(quay, (-4, 0), (-2.2f, 1.4f), (0, 0), (2, -1.6f), (3.6f, 1), (0.8f, 3), (-2, -2.6f), (-1.4f, 4.4f));
        return Quest("belowTheTide",
        [
            new ObjectiveGoTo { minDistance = 20 }
                .Step(322252, quay, 0, [.. Thugs((-7, 3), (0, 8), (-8, -6), (16, 6)), Patrol((7, 2), (8, -6), (8, 8))])
                .Told(Speakers.Nora, 322253),
            new ObjectiveDestroyBreakableItems { targetsContainer = crates, amount = 8, disableDefaultEffect = true }.Step(322254, quay),
            Moment(),
            .. Collect(322256, PickupOnTop("Parcel", new(952, 0, 185)), PickupOnTop("Parcel", new(967, 0, 176)),
                PickupOnTop("Parcel", new(983, 0, 184))).AfterFight().Phoned(Speakers.Foreman, 322257),
            .. Meet(322258, Cast.Foreman, Speakers.Foreman, 322261),
            new ObjectiveGoTo { minDistance = 12 }.Step(322262, meadow),
            new ObjectiveKillBoss { disableDefaultEffect = true, BossID = "twinsting" }.Step(322264, meadow)
                .Phoned(Speakers.Foreman, 322265),
            ToNora(322266),
            Words(Speakers.Nora, 322269),
        ]).Among(crates, Deserted(quay), Deserted(meadow));
    }

    public static SceneObject ToNora(int line) => BackTo(line, Givers.Nora);

    /// <summary>Metres east and north of where the hero came down.</summary>
    static SceneObject Page(float east, float north) => Pickup("Page", By(PlaceKind.HeroStart, 0, 0, 0) + new Vector3(east, 0, north));
}
