using Content.City.Landmarks;
using Content.City.Plan;
using static Content.Quests.Errand;
using static Content.Quests.QuestThings;

namespace Content.Quests.Tales;

/// <summary>Selma Crane strikes back, and what she has dug out of the sea wants to go home.</summary>
static class Endgame
{
    public static SceneObject[] All() => [FrontPage(), ThickSkin(), Umbrella(), IronTide(), Vault(), TheBayRemembers()];

    /// <summary>The police have the posters, too. Then hide where the trees are dense, until the truth is in print.</summary>
    static SceneObject FrontPage()
    {
        var police = By(PlaceKind.PoliceStation, 0, 5, 6);
        return Quest("frontPage",
            new ObjectiveCrime { numberOfStars = 2 }.Step(Givers.Nora),
            new ObjectiveCollect { disableDefaultEffect = true }
                .Step(police, 0, FindOnTop("Poster", default), Poster(PlaceKind.ClothesShop, 4, 3),
                Poster(PlaceKind.Garage, 6, 5), Poster(PlaceKind.WeaponShop, 4, 2),
                Poster(PlaceKind.CashMachine, 4, 1)).Told(Speakers.Nora),
            new ObjectiveGoTo { minDistance = 9 }.Step(new(510, 0.15f, 728)),
            new ObjectiveWaitForSeconds().Step(new(510, 0.15f, 728)).Within(30),
            new ObjectiveCrime().Step(Givers.Nora),
            ToNora(),
            Words(Speakers.Nora));

        SceneObject Poster(PlaceKind before, float right, float ahead) => FindOnTop("Poster", By(before, 0, right, ahead) - police);
    }

    /// <summary>At the counter of Longshot, and then where armour is of use.</summary>
    static SceneObject ThickSkin()
    {
        var beach = new Vector3(505, 0.2f, 262);
        return Quest("thickSkin",
            new ObjectiveBuy { itemName = "Vest" }.Step(By(PlaceKind.WeaponShop, 0, 0, 2)).Told(Speakers.Nora),
            new ObjectiveDestroyVehicle { vehicleToSpawnID = "van" }.Step(beach, 90, Thugs((-8, -3), (8, -4), (0, -4)))
                .Told(Speakers.Gunsmith),
            new ObjectiveCollect { disableDefaultEffect = true, dataManagement = { CleanEnemies = true } }
                .Step(beach, 0, Find("Parcel", new(-9, 0, 6)), Find("Page", new(11, 0, -5)), Find("Parcel", new(6, 0, 10)))
                .Told(Speakers.Nora),
            Words(Speakers.Nora));
    }

    /// <summary>Those in Crane Street have guns. Those whom he finds at the park gate came to frighten a reporter.</summary>
    static SceneObject Umbrella()
    {
        var gate = Givers.Nora + new Vector3(-16, 0, 4);
        SceneObject[] men =
            [Collector(gate, 90), Collector(gate + new Vector3(-4, 0, 3), 90), Collector(gate + new Vector3(-2, 0, 1.5f), 90)];
        return Quest("umbrella",
        [
            new ObjectiveKillTarget { isTough = true }.Step(new(957, 0.15f, 436), 0, Thugs((-1, -7), (-1, 7))).Told(Speakers.Nora),
            new ObjectiveCollect { disableDefaultEffect = true, dataManagement = { CleanEnemies = true } }
                .Step(new(957, 0.15f, 432), 0, Find("Parcel", default)),
            Speak(Cast.Tailor, By(PlaceKind.ClothesShop, 0, 4, 6), 90).Told(Speakers.Nora),
            Words(Speakers.Tailor),
            .. Beat(men, gate, 300),
            ToNora(),
            Words(Speakers.Nora),
        ]).Against(men);
    }

    /// <summary>Nobody beats a tank with his fists: the scrap yard lends him another one.</summary>
    static SceneObject IronTide()
    {
        var yard = By(PlaceKind.Landfill, 0, 0, 0);
        var (lent, other) = (Spot(new SpawnPoint(), 0, 0), Spot(new SpawnPoint(), 6, 48));
        return Quest("ironTide",
            new ObjectiveGoTo { minDistance = 20 }.Step(yard).Told(Speakers.Nora),
            new ObjectiveUseVehicle { vehicleToSpawnID = "tank", spawnPosition = lent.Transform }.Step(yard, 0, lent),
            new ObjectiveDestroyVehicle { vehicleToSpawnID = "enemyTank", spawnPosition = other.Transform }.Step(yard, 0, other)
                .Told(Speakers.Crane),
            ToNora(),
            Words(Speakers.Nora));
    }

    /// <summary>The lock takes its time, and Crane's people don't.</summary>
    static SceneObject Vault()
    {
        var carpet = By(PlaceKind.Casino, 0, 0, 5);
        return Quest("vault",
            new ObjectiveGoTo { minDistance = 4 }.Step(carpet).Told(Speakers.Nora),
            new ObjectiveWait { maxDistance = 25, failDistance = 50 }.Step(carpet, 0, Besiegers((2, -16), (2, 13), (4, 17))).Within(30),
            new ObjectiveCollect { disableDefaultEffect = true, dataManagement = { CleanEnemies = true } }
                .Step(By(PlaceKind.Casino, 0, 1, 1), 0, Find("Ember", default))
                .Told(Speakers.Doorman),
            Deliver(Cast.Professor, By(PlaceKind.Hospital, 0, 12, 8), 180).Within(240),
            Words(Speakers.Professor));
    }

    static SceneObject TheBayRemembers()
    {
        var (meadow, pier) = (By(PlaceKind.Boss, 0, 0, 0), new Vector3(835, 0.15f, 208));
        return Quest("theBayRemembers",
            new ObjectiveGoTo { minDistance = 12 }.Step(meadow).Told(Speakers.Professor),
            new ObjectiveWait { maxDistance = 30, failDistance = 60 }.Step(meadow, 0, Besiegers((-14, 10), (14, 10)))
                .Told(Speakers.Crane).Within(35),
            new ObjectiveKillBoss { disableDefaultEffect = true, BossID = "gravelKing", dataManagement = { CleanEnemies = true } }
                .Step(meadow).Told(Speakers.Nora),
            new ObjectiveGoTo { minDistance = 3 }.Step(pier).Told(Speakers.Professor),
            new ObjectiveWaitForSeconds { disableDefaultEffect = true, hideTimeLimit = true }
                .Step(Lighthouse.Place, 0, ThrownEmber(pier + new Vector3(-6, -4, -22) - Lighthouse.Place)).Within(7),
            Words(Speakers.Nora));
    }

    static SceneObject ToNora() => NorasStory.ToNora();
}
