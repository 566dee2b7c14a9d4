using Content.City.Ground;
using Content.City.Plan;
using static Content.Quests.Errand;
using static Content.Quests.QuestThings;
using static Content.Things.Placing;

namespace Content.Quests.Tales;

/// <summary>A reporter, a lighthouse that has gone dark, and a lady who buys up every cellar by the sea.</summary>
static class NorasStory
{
    public static SceneObject[] All() => [RunawayPages(), DarkLighthouse(), Insurance(), VanWithoutNumber(), Bookkeeper(), BelowTheTide()];

    /// <summary>Walking, talking, climbing and driving, each once, and all of it in sight of the park gate.</summary>
    static SceneObject RunawayPages() => Quest("runawayPages",
    [
        ToNora(),
        Words(Speakers.Nora),
        // The last one lies at Nora's feet.
        .. Collect(Page(7, -18), Page(1.5f, -13), Page(-10, -16), Page(-3, -7), Page(-6, 3), Page(5, 1)),
        .. Meet(Speakers.Reader, Cast.Reader).Told(Speakers.Nora),
        .. Collect(FindOnTop("Page", new(679, 61, 650))),
        new ObjectiveUseVehicle { vehicleToSpawnID = "hatchback" }.Step(new(646.5f, 0.2f, 650), 180).Phoned(Speakers.Nora),
        .. Meet(Speakers.Printer, Cast.Printer),
        Call(Speakers.Nora),
    ]);

    /// <summary>The boat comes when the hero is there to see it.</summary>
    static SceneObject DarkLighthouse()
    {
        SceneObject[] boat = [Passing(Smugglers(), metresPerSecond: 7,
            new(1110, 0, 160), new(1050, 0, 188), new(1003, 0, 201), new(970, 0, 186), new(900, 0, 168), new(560, 0, 120))
            .At(0, CityPlan.SeaLevel, 0)];
        var edge = new Vector3(1004, 0.15f, 209);
        var quest = Quest("darkLighthouse",
        [
            .. Meet(Speakers.Foreman, Cast.Foreman).Told(Speakers.Nora),
            new ObjectiveGoTo { minDistance = 5 }.Step(edge),
            new ObjectiveSetActive { active = true, objectsOnScene = boat }.Step(edge),
            new ObjectiveWait { maxDistance = 20, failDistance = 60 }.Step(edge).Within(17),
            .. Collect(Find("Parcel", edge + new Vector3(-13, 0, -1.5f))),
            ToNora(),
            Words(Speakers.Nora),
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
            new ObjectiveGoTo { minDistance = 14 }.Step(shop).Told(Speakers.Nora),
            .. Beat(men, shop, 240),
            .. Meet(Speakers.Tailor, Cast.Tailor),
            new ObjectiveKillTarget { isTough = true }.Step(By(PlaceKind.HairSalon, 0, 1, 4), 0, Thugs((-4, 1))),
            ToNora(),
            Words(Speakers.Nora),
        ]).Against(men);
    }

    /// <summary>It comes down the avenue behind whoever waits, passes him, and stands before the casino when the time is up.</summary>
    static SceneObject VanWithoutNumber()
    {
        const float Allowed = 180;
        var casino = Spot(new SpawnPoint(), 0, 0).At(By(PlaceKind.Casino, 0, 0, -9), CityLayout.Place(PlaceKind.Casino).Yaw);
        return Quest("vanWithoutNumber",
        [
            new ObjectiveGoTo { minDistance = 10 }.Step(new(643, 0.15f, 602)).Told(Speakers.Nora),
            new ObjectiveFollowVehicle
            {
                vehicleToSpawnID = "van", successDistance = Allowed, autoFailDistance = Allowed, destination = casino.Transform,
                hideTimeLimit = true,
            }.Step(new(650.75f, 0, 660), 180).Within(180),
            .. Collect(Find("Page", new(626, 0.15f, 342))).Phoned(Speakers.Nora),
            .. Meet(Speakers.Doorman, Cast.Doorman),
            new ObjectiveGoTo { minDistance = 3 }.Step(new(604, 9.7f, 334), 0, Skylight()),
            Call(Speakers.Nora),
        ]).Among(casino);
    }

    /// <summary>She counts for Crane, and would rather count for a judge.</summary>
    static SceneObject Bookkeeper()
    {
        var (door, ada) = (Spot(new SpawnPoint(), 0, 5.5f), Cast.Bookkeeper);
        return Quest("bookkeeper",
            new ObjectiveUseVehicle { vehicleToSpawnID = "saloon" }.Step(new(636, 0.2f, 305), 270).Told(Speakers.Nora),
            new ObjectivePickupPassenger { stopDistance = 14, runToVehicle = true, passengerOnScene = ada }
                .Step(new(592, 0.15f, 308), 180, ada.At(new(0, 0, -2))),
            new ObjectiveDropOffPassenger { minDistance = 12, passengerGoTo = door.Transform }.Step(new(599.5f, 0.15f, 494), 0, door)
                .Told(Speakers.Bookkeeper).Within(180),
            Call(Speakers.Nora));
    }

    /// <summary>
    /// What Crane digs for lies deeper than her pumps, and it has been woken. The pumps stand ready before the hero comes, with their
    /// guards.
    /// </summary>
    static SceneObject BelowTheTide()
    {
        var (quay, meadow) = (new Vector3(927, 0.15f, 264), By(PlaceKind.Boss, 0, 0, 0));
        var crates = Crates(quay, (-4, 0), (-2.2f, 1.4f), (0, 0), (2, -1.6f), (3.6f, 1), (0.8f, 3), (-2, -2.6f), (-1.4f, 4.4f));
        return Quest("belowTheTide",
        [
            new ObjectiveGoTo { minDistance = 20 }.Step(quay, 0, Thugs((-7, 3), (7, 2))).Told(Speakers.Nora),
            new ObjectiveDestroyBreakableItems { targetsContainer = crates, amount = 8 }.Step(quay),
            .. Collect(FindOnTop("Parcel", new(952, 0, 185)), FindOnTop("Parcel", new(967, 0, 176)), FindOnTop("Parcel", new(983, 0, 184)))
                .AfterFight().Phoned(Speakers.Foreman),
            .. Meet(Speakers.Foreman, Cast.Foreman),
            new ObjectiveGoTo { minDistance = 12 }.Step(meadow),
            new ObjectiveKillBoss { disableDefaultEffect = true, BossID = "twinsting" }.Step(meadow).Phoned(Speakers.Foreman),
            ToNora(),
            Words(Speakers.Nora),
        ]).Among(crates);
    }

    public static SceneObject ToNora() => BackTo(Givers.Nora);

    /// <summary>Metres east and north of where the hero came down.</summary>
    static SceneObject Page(float east, float north) => Find("Page", By(PlaceKind.HeroStart, 0, 0, 0) + new Vector3(east, 0, north));
}
