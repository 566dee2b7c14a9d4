/*
 * Puts together the tree of screens that a scene needs. Build picks one of five recipes: menu
 * scenes are asked for first, then the dance, the loot scene and the two casino tables, and
 * whatever is left gets the recipe for the hero. Each recipe lets Led make the root with the
 * shared managers and the view to start with, and then adds its screens as children. Waiting and
 * Veil are the common tools with which the other screen classes make their screens sleep at first
 * and darken the game behind them.
 */
using Content.Hud;
using Content.Money;
using Content.Screens.FightClub;
using Content.Screens.Money;
using Content.Places.Club.Dance;
using Content.Ui;

namespace Content.Screens;

/// <summary>All screens of a scene with those who lead them.</summary>
static class SceneScreens
{
    /// <param name="sight">How far one can see, in metres; the player's option takes a part of it.</param>
    public static SceneObject Build(SceneType scene, float sight) =>
        scene.IsMenuScene() ? ForMenu(scene, sight)
        : scene == SceneType.DancingMiniGame ? ForDancers(sight)
        : scene == SceneType.LootScene ? ForLoot(sight)
        : scene is SceneType.RouletteMiniGame or SceneType.BlackJackMiniGame ? ForPlayers(scene, sight)
        : ForHero(scene, sight);

    static SceneObject ForMenu(SceneType scene, float sight)
    {
        var screens = Led(scene, sight, PanelType.MainMenu);
        // Feedback is told here to leave out failures, while the other recipes use its default.
        // The clothes and weapon shops are the same ones that the city builds.
        screens.Children.Add(
        [
            SharedHud.BuildForMenu(), Feedback.Build(tellsOfFailures: false), MainMenuScreen.Build(),
            ClothesScreens.Shop(), ClothesScreens.Heroes(), ShopScreens.Weapons(),
            DogScreens.Shop(), DogScreens.Places(), DogScreens.Naming(),
            OptionsScreen.Build(isInMenu: true), MusicScreen.Build(), .. Everywhere(),
        ]);
        return screens;
    }

    /// <summary>At a table of the casino, without a hero to steer.</summary>
    static SceneObject ForPlayers(SceneType scene, float sight)
    {
        // Two scenes come here, so the first view is asked from the helper and not fixed as it is
        // for the menu, the dance and the loot.
        var screens = Led(scene, sight, PanelTypeHelper.GetDefaultView(scene));
        // Whatever isn't blackjack gets the roulette. That holds because Build sends only these
        // two scenes here.
        screens.Children.Add(
        [
            SharedHud.BuildForTable(), Feedback.Build(), ExchangeScreen.Build(),
            scene == SceneType.BlackJackMiniGame ? CasinoScreens.BlackJack() : CasinoScreens.Roulette(),
            PauseScreen.Build(hasMap: false), OptionsScreen.Build(isInMenu: false), MusicScreen.Build(),
            Rewards(), RewardScreens.Offers(), RewardScreens.Offer(), .. Everywhere(),
        ]);
        return screens;
    }

    static SceneObject ForLoot(float sight)
    {
        var screens = Led(SceneType.LootScene, sight, PanelType.LootGame);
        // The shop is told that it isn't in the city, where ForHero builds the same shop with
        // true. There is no pause, options or music screen in this recipe.
        screens.Children.Add(
        [
            SharedHud.BuildForMenu(), Feedback.Build(), LootScreens.Show(), LootScreens.Confirm(), LootScreens.Shop(isInCity: false),
            .. Everywhere(),
        ]);
        return screens;
    }

    /// <summary>The hero dances, and the player has four buttons.</summary>
    static SceneObject ForDancers(float sight)
    {
        var screens = Led(SceneType.DancingMiniGame, sight, PanelType.DancingMiniGameEnterView);
        screens.Children.Add(
        [
            SharedHud.BuildForMenu(), Feedback.Build(), DanceGame.Build(), Rewards(),
            RewardScreens.Offers(), RewardScreens.Offer(), .. Everywhere(),
        ]);
        return screens;
    }

    /// <summary>
    /// Takes every scene that Build hasn't sent elsewhere, so a new scene type lands here by
    /// default: on foot, without vehicles, with Manners, and starting with PanelType.Game.
    /// </summary>
    static SceneObject ForHero(SceneType scene, float sight)
    {
        var (isCity, isSalon) = (scene == SceneType.Game, scene == SceneType.HairDressingMiniGame);
        var hud = SharedHud.Build(scene);
        var isRing = scene == SceneType.PrisonFightClub;
        // Salon, ring and casino hall start with a view named by the helper, all others with the
        // common game view. The air tracks, for example, have screens of their own below but still
        // start with PanelType.Game.
        var hasScreenOfItsOwn = isSalon || isRing || scene == SceneType.CasinoMiniGame;
        var screens = Led(scene, sight, hasScreenOfItsOwn ? PanelTypeHelper.GetDefaultView(scene) : PanelType.Game);
        // The two spreads choose while the list is built: the salon brings its four screens
        // instead of the one for walking, and vehicles come only to the city and the air tracks.
        // Elsewhere the second spread adds nothing.
        screens.Children.Add(
        [
            hud, Feedback.Build(), .. isSalon ? SalonScreens.All() : [PlayScreens.OnFoot(isCity)],
            PlayScreens.Flying(), PlayScreens.Swimming(), PlayScreens.Dead(), PlayScreens.Busted(),
            .. isCity || scene == SceneType.AirTracksMinigame ? VehicleScreens.All() : [],
            PauseScreen.Build(hasMap: isCity), OptionsScreen.Build(isInMenu: false), MusicScreen.Build(),
            SkillsScreen.Build(), SkillsScreen.Selection(),
            RecoveryScreens.Respawn(), RecoveryScreens.Rewards(), RecoveryScreens.RestOffer(), RecoveryScreens.Resting(),
            DogScreens.Fallen(),
            RewardScreens.Offers(), RewardScreens.Offer(), .. Everywhere(),
        ]);
        // Races and fights pay at their end, the city at once.
        if (scene is SceneType.AirTracksMinigame or SceneType.PrisonFightClub)
            screens.Children.Add(new SceneObject("Rewards") { Components = { new DoubledRewardManager() } });
        // These screens are added after the manager for doubled rewards, which this scene got just
        // above.
        if (scene == SceneType.AirTracksMinigame)
            screens.Children.Add(
                [RewardScreens.Doubled(), AirTracksScreens.Selection(), AirTracksScreens.Run(), AirTracksScreens.Skip()]);
        if (isRing)
            screens.Children.Add([FightClubScreens.Build(), FightClubPopups.Retry()]);
        // Manners goes on the root as a component and only outside the city, so the city keeps
        // whatever holds without it. The long list is for the city alone, and a screen added there
        // doesn't exist in any minigame.
        if (!isCity)
            screens.Components.Add(Manners(scene));
        else
            screens.Children.Add(
            [
                CityMapSigns.Build(), MapScreen.Build(), CashMachineScreen.Build(), HackingScreens.Puzzle(), HackingScreens.Result(),
                ClothesScreens.Shop(), ShopScreens.Weapons(), ShopScreens.Skateboards(), GarageScreens.Offer(), GarageScreens.Withdraw(),
                HouseScreens.House(), HouseScreens.Room(), HouseScreens.Furniture(),
                LootScreens.Shop(isInCity: true),
                StockScreens.Market(), StockScreens.Held(), StockScreens.Buy(), StockScreens.Sell(),
                HangarScreen.Build(), QuestScreens.Offer(), QuestScreens.Notification(), QuestScreens.Completed(), QuestScreens.Failed(),
            ]);
        if (scene == SceneType.CasinoMiniGame)
            screens.Children.Add([CasinoScreens.Hall(), ExchangeScreen.Build()]);
        // These two scenes are neither the ring nor the air tracks, so no scene gets both this
        // reward manager and the one for doubled rewards from this method.
        if (isSalon || scene == SceneType.CasinoMiniGame)
            screens.Children.Add(Rewards());
        return screens;
    }

    /// <summary>The city has its own.</summary>
    static SceneObject Rewards() => new("Rewards") { Components = { new RewardManager { adRewardMoney = Economy.Video } } };

    /// <summary>Behind doors the hero leaves his powers and weapons alone; fists are for the ring.</summary>
    static MinigameGameViewSettings Manners(SceneType place) => new()
    {
        AttackEnabled = place == SceneType.PrisonFightClub, AbilitiesEnabled = false, AimEnabled = false, StickRocketEnabled = false,
    };

    /// <summary>
    /// Makes new objects on each call, so they can't be shared between two roots. All five recipes
    /// spread them in, and a dialog added here is in every scene.
    /// </summary>
    static SceneObject[] Everywhere() =>
    [
        DialogScreens.Message(), DialogScreens.Confirm(), DialogScreens.YesNo(), GuideScreen.Build(), LoadingPage.Build(),
    ];

    /// <summary>
    /// Makes the root that every recipe fills. The children are added by the caller after this
    /// returns, so nothing here may count on finding them.
    /// </summary>
    static SceneObject Led(SceneType scene, float sight, PanelType first)
    {
        var screens = new SceneObject("Screens")
        {
            Components =
            {
                new InputContainer(), new SharedGuiManager(), new VarsManager(), new ViewsManager { defaultViewType = first },
                new MissionLabel(), new MissionTimer(),
            },
        };
        // MvcApp can't stand in the initializer above, because it takes the transform of the root,
        // and that can be read only once the root exists.
        screens.Components.Add(
            new MvcApp { sceneType = scene, CameraFarMultiplier = sight, componentRoots = [screens.Transform] });
        return screens;
    }

    /// <summary>A screen that waits for its turn, over the HUD.</summary>
    public static SceneObject Waiting(SceneObject screen, int order = 10)
    {
        // The screen needs a canvas on its own object, or the next line fails on null. A higher
        // order lies on top: 10 for common screens, 12 for the choice of powers, 14 for the
        // offers. The same object is returned, so that views can be added in one chain.
        screen.Active = false;
        (screen.Find<Canvas>()!.sortOrder, screen.Find<Canvas>()!.secondsToFade) = (order, UiStyle.EaseSeconds);
        return screen;
    }

    /// <summary>Darkens the game behind a screen and keeps fingers from it.</summary>
    public static SceneObject Veil(float darkness = 0.55f) =>
        UiKit.Piece("Veil", new UiRect(), new Image { color = UiStyle.Ink with { A = darkness } },
            new UiPanelAnimation { intro = new() { Alpha = 0, Seconds = UiStyle.EaseSeconds } }).Filling(-2);
}
