using Content.City.Landmarks;
using Content.City.Plan;
using Content.City.Props.Grounds;
using static Content.Quests.Errand;
using static Content.Quests.QuestThings;
using static Content.Things.Placing;

namespace Content.Quests.Tales;

/// <summary>Selma Crane strikes back, and what she has dug out of the sea wants to go home.</summary>
static class Endgame
{
    public static SceneObject[] All() => [FrontPage(), ThickSkin(), Umbrella(), IronTide(), Vault(), TheBayRemembers()];

    /// <summary>The police have the posters, too, and so has somebody in the park. There, one hides until the truth is in print.</summary>
    static SceneObject FrontPage()
    {
        const float InSight = 32;
        var shed = ParkGround.Hideout;
        return Quest("frontPage",
        [
            new ObjectiveCrime { numberOfStars = 2 }.Step(Givers.Nora),
            .. Collect(322304, Poster(PlaceKind.CashMachine, 4, 1), Poster(PlaceKind.ClothesShop, 4, 3), Poster(PlaceKind.WeaponShop, 4, 2),
                Poster(PlaceKind.Garage, 6, 5), Poster(PlaceKind.PoliceStation, 5, 6)).Told(Speakers.Nora, 322305),
            new ObjectiveGoTo { minDistance = InSight }.Step(322306, shed),
            new ObjectiveCrime { numberOfStars = 2 }.Step(shed),
            new ObjectiveWait { maxDistance = 5, failDistance = 80 }.Step(322308, shed).Phoned(Speakers.Nora, 322309).Within(30),
            new ObjectiveCrime().Step(Givers.Nora),
            ToNora(322312),
            Words(Speakers.Nora, 322315),
        ]);

        static SceneObject Poster(PlaceKind before, float right, float ahead) =>
            PickupOnTop("Poster", By(before, 0, right, ahead));
    }

    /// <summary>At the counter of Longshot, and then where armour is of use.</summary>
    static SceneObject ThickSkin()
    {
        var beach = new Vector3(505, 0.2f, 262);
        return Quest("thickSkin",
        [
            new ObjectiveBuy { itemName = "Vest" }.Step(322752, By(PlaceKind.WeaponShop, 0, 0, 2)).Told(Speakers.Nora, 322753),
            // Whoever has all armour that there is comes to hear of the van.
            new ObjectiveGoTo { minDistance = 6 }.Step(322762, By(PlaceKind.WeaponShop, 0, 0, -5)),
            // Once he has turned from the goods on the wall.
            Moment(),
            new ObjectiveDestroyVehicle { vehicleToSpawnID = "van", isLocked = true }
                .Step(322754, beach, 90, Thugs((-8, -3), (8, -4), (0, -4), (-4, 6)))
                .Told(Speakers.Gunsmith, 322755),
            Moment(),
            .. Collect(322756, Pickup("Parcel", beach + new Vector3(-9, 0, 6)), Pickup("Parcel", beach + new Vector3(6, 0, 10)),
                Pickup("Page", beach + new Vector3(11, 0, -5))).AfterFight().Phoned(Speakers.Nora, 322757),
            Call(Speakers.Nora, 322759),
            ToNora(322760),
        ]);
    }

    /// <summary>Those in Crane Street have guns. Those whom he finds at the park gate came to frighten a reporter.</summary>
    static SceneObject Umbrella()
    {
        var gate = Givers.Nora + new Vector3(-16, 0, 4);
        var men = Collectors(90, gate, gate + new Vector3(-4, 0, 3), gate + new Vector3(-2, 0, 1.5f));
        return Quest("umbrella",
        [
            // Two watch from the other pavement.
            new ObjectiveKillTarget { isTough = true }
                .Step(322352, new(944, 0.15f, 640), 0, [.. Thugs((-1, -7), (-1, 7)), .. Besiegers((13, -5), (13, 5))])
                .Told(Speakers.Nora, 322353),
            .. Collect(322354, Pickup("Parcel", new(944, 0.15f, 636))),
            .. Meet(322356, Cast.Tailor, Speakers.Tailor, 322359).AfterFight().Phoned(Speakers.Nora, 322357),
            .. Beat(322362, men, gate, 300),
            ToNora(322366),
            Words(Speakers.Nora, 322369),
        ]).Against(men);
    }

    /// <summary>Nobody beats a tank with his fists: the scrap yard lends him another one, and has more where that came from.</summary>
    static SceneObject IronTide()
    {
        var yard = By(PlaceKind.Landfill, 0, 0, 0);
        var (lent, other) = (Spot(new SpawnPoint(), 0, 0), Spot(new SpawnPoint(), 6, 48));
        var spare = Spot(new SpareVehicle { vehicleID = "tank" }, 0, -16);
        return Quest("ironTide",
            new ObjectiveGoTo { minDistance = 20 }.Step(322402, yard).Told(Speakers.Nora, 322403),
            new ObjectiveUseVehicle { vehicleToSpawnID = "tank", spawnPosition = lent.Transform }.Step(322404, yard, 0, lent),
            new ObjectiveDestroyVehicle { vehicleToSpawnID = "enemyTank", spawnPosition = other.Transform }
                .Step(322406, yard, 0, other, spare).Phoned(Speakers.Crane, 322407),
            Moment(),
            Call(Speakers.Nora, 322409));
    }

    /// <summary>The lock takes its time, and Crane's people don't: they stand about before he comes.</summary>
    static SceneObject Vault()
    {
        var carpet = By(PlaceKind.Casino, 0, 0, 5);
        return Quest("vault",
        [
            new ObjectiveGoTo { minDistance = 4 }.Step(322452, carpet, 0, Besiegers((2, -18), (4, 19), (7, 14)))
                .Told(Speakers.Nora, 322453),
            new ObjectiveWait { maxDistance = 25, failDistance = 50 }.Step(322454, carpet).Within(30),
            .. Collect(322456, Pickup("Ember", By(PlaceKind.Casino, 0, 1, 1))).AfterFight().Told(Speakers.Doorman, 322457),
            .. Meet(322458, Cast.Professor, Speakers.Professor, 322461),
            ToNora(322462),
        ]);
    }

    /// <summary>She has come to watch, and everybody else keeps away. All whom he has helped wait for him on the pier.</summary>
    static SceneObject TheBayRemembers()
    {
        var (meadow, pier) = (By(PlaceKind.Boss, 0, 0, 0), new Vector3(650.5f, 0.5f, 235));
        var friends = Cast.Gathered(pier);
        return Quest("theBayRemembers",
            new ObjectiveGoTo { minDistance = 12 }.Step(322502, meadow, 0, Besiegers((-14, 10), (14, 10), (-12, -13), (11, -14)))
                .Phoned(Speakers.Professor, 322503),
            new ObjectiveWait { maxDistance = 30, failDistance = 60 }.Step(322504, meadow).Told(Speakers.Crane, 322505).Within(35),
            new ObjectiveKillBoss { disableDefaultEffect = true, BossID = "gravelKing", dataManagement = { CleanEnemies = true } }
                .Step(322506, meadow).Phoned(Speakers.Nora, 322507),
            // Last of all his crown comes down.
            Moment(seconds: 4.5f),
            new ObjectiveSetActive { active = true, objectsOnScene = friends }.Step(pier),
            new ObjectiveGoTo { minDistance = 3 }.Step(322510, pier).Phoned(Speakers.Professor, 322511),
            new ObjectiveWaitForSeconds { disableDefaultEffect = true, hideTimeLimit = true }
                .Step(322512, Lighthouse.Place, 0, ThrownEmber(pier + new Vector3(-20, -4, -14) - Lighthouse.Place)).Within(13),
            new ObjectiveAutoDestroyNPC { npc = friends }.Step(pier),
            Words(Speakers.Nora, 322515, about: Lighthouse.Lamp))
            .Against(friends).Among(Scene(Cast.Crane.At(By(PlaceKind.Boss, 0, 12, 4), 200)), Deserted(meadow));
    }

    static SceneObject ToNora(int line) => NorasStory.ToNora(line);
}
