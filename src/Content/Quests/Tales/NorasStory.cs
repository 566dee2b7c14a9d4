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
        ToNora(),
        Words(Speakers.Nora),
        new ObjectiveCollect { disableDefaultEffect = true }
            .Step(By(PlaceKind.HeroStart, 0, 0, 0), 0, Page(-6, 3), Page(5, 1), Page(-3, -7), Page(1.5f, -13), Page(7, -18),
                Page(-10, -16)),
        Speak(Cast.Reader, new(604, 0.15f, 690), 90).Told(Speakers.Nora),
        new ObjectiveCollect { disableDefaultEffect = true }.Step(new(679, 51, 650), 0, FindOnTop("Page", new(0, 10, 0)))
            .Told(Speakers.Reader),
        new ObjectiveUseVehicle { vehicleToSpawnID = "hatchback" }.Step(new(646.5f, 0.2f, 650), 180).Told(Speakers.Nora),
        Deliver(Cast.Printer, new(744, 0.15f, 600), 180),
        Words(Speakers.Printer),
        Words(Speakers.Nora));

    /// <summary>The boat comes when the hero is there to see it.</summary>
    static SceneObject DarkLighthouse()
    {
        SceneObject[] boat = [Passing(Smugglers(), metresPerSecond: 7,
            new(1110, 0, 160), new(1050, 0, 188), new(1003, 0, 201), new(970, 0, 186), new(900, 0, 168), new(560, 0, 120))
            .At(0, CityPlan.SeaLevel, 0)];
        var edge = new Vector3(1004, 0.15f, 209);
        var quest = Quest("darkLighthouse",
            Speak(Cast.Foreman, new(934, 0.15f, 282), 330).Told(Speakers.Nora),
            new ObjectiveGoTo { minDistance = 5 }.Step(edge).Told(Speakers.Foreman),
            new ObjectiveSetActive { active = true, objectsOnScene = boat }.Step(edge),
            new ObjectiveWait { maxDistance = 12, failDistance = 60 }.Step(edge).Within(17),
            new ObjectiveCollect { disableDefaultEffect = true }.Step(edge, 0, Find("Parcel", new(-13, 0, -1.5f))),
            ToNora(),
            Words(Speakers.Nora));
        quest.Components.Add(new QuestCast { members = boat });
        return quest.Among(boat);
    }

    /// <summary>The men come only when the hero is there to see them.</summary>
    static SceneObject Insurance()
    {
        var shop = By(PlaceKind.ClothesShop, 0, 0, 4.5f);
        SceneObject[] men = [Collector(shop + new Vector3(0, 0, -9), 0), Collector(shop + new Vector3(1, 0, -11), 0),
            Collector(shop + new Vector3(0, 0, 10), 180)];
        return Quest("insurance",
        [
            new ObjectiveGoTo { minDistance = 14 }.Step(shop).Told(Speakers.Nora),
            .. Beat(men, shop, 240),
            Speak(Cast.Tailor, shop + new Vector3(1, 0, 6), 90),
            new ObjectiveKillTarget { isTough = true }.Step(By(PlaceKind.HairSalon, 0, 1, 4), 0, Thugs((-4, 1)))
                .Told(Speakers.Tailor),
            ToNora(),
            Words(Speakers.Nora),
        ]).Against(men);
    }

    static SceneObject VanWithoutNumber() => Quest("vanWithoutNumber",
        new ObjectiveGoTo { minDistance = 18 }.Step(new(646, 0.15f, 450)).Told(Speakers.Nora),
        new ObjectiveFollowVehicle { vehicleToSpawnID = "van", successDistance = 70, autoFailDistance = 180 }.Step(new(651, 0, 470), 180)
            .Within(60),
        new ObjectiveCollect { disableDefaultEffect = true }.Step(new(626, 0.15f, 342), 0, Find("Page", default)).Told(Speakers.Nora),
        Speak(Cast.Doorman, By(PlaceKind.Casino, 0, 6, 1), 90),
        new ObjectiveGoTo { minDistance = 3 }.Step(new(604, 9.7f, 334), 0, Skylight()).Told(Speakers.Doorman),
        Words(Speakers.Nora));

    /// <summary>She counts for Crane, and would rather count for a judge.</summary>
    static SceneObject Bookkeeper()
    {
        var (door, ada) = (Spot(new SpawnPoint(), 0, 5.5f), Cast.Bookkeeper);
        return Quest("bookkeeper",
            new ObjectiveUseVehicle { vehicleToSpawnID = "saloon" }.Step(new(588, 0.2f, 305), 270).Told(Speakers.Nora),
            new ObjectivePickupPassenger { stopDistance = 14, runToVehicle = true, passengerOnScene = ada }
                .Step(new(560, 0.15f, 308), 180, ada.At(new(0, 0, -2))),
            new ObjectiveDropOffPassenger { minDistance = 12, passengerGoTo = door.Transform }.Step(new(599.5f, 0.15f, 494), 0, door)
                .Told(Speakers.Bookkeeper).Within(180),
            Words(Speakers.Nora));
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
            new ObjectiveGoTo { minDistance = 20 }.Step(quay, 0, Thugs((-7, 3), (7, 2))).Told(Speakers.Nora),
            new ObjectiveDestroyBreakableItems { targetsContainer = crates, amount = 8 }.Step(quay),
            new ObjectiveCollect { disableDefaultEffect = true, dataManagement = { CleanEnemies = true } }
                .Step(new(966, 0, 182), 0, FindOnTop("Parcel", new(-14, 0, 3)), FindOnTop("Parcel", new(1, 0, -6)),
                    FindOnTop("Parcel", new(17, 0, 2)))
                .Told(Speakers.Foreman),
            Speak(Cast.Foreman, new(962, 0.15f, 214), 180),
            Words(Speakers.Foreman),
            new ObjectiveGoTo { minDistance = 12 }.Step(meadow),
            new ObjectiveKillBoss { disableDefaultEffect = true, BossID = "twinsting" }.Step(meadow).Told(Speakers.Foreman),
            ToNora(),
            Words(Speakers.Nora)).Among(crates);
    }

    public static SceneObject ToNora() => BackTo(Givers.Nora);

    static SceneObject Page(float right, float ahead) => Find("Page", new(right, 0, ahead));
}
