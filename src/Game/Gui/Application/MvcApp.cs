/*
 * Turns messages into screens for one scene. On initialisation it looks up the scene loader and,
 * where the scene type requires one, the player model, then subscribes handlers in four groups and
 * applies the saved settings. Most handlers end in Show or Nest, which pass a panel and a context
 * to viewsManager; a few hand the matter to a manager instead. Handlers read the two looked-up
 * fields when a message arrives, and a missing one turns the action that needs it into nothing or
 * a default. The two scene settings, sceneType and characterSelectorType, change what some of the
 * same messages lead to.
 */
using App.Minigames.HairDressing;

namespace App.GUI;

/// <summary>Ties the screens of a scene to the game: messages open them, and the player's
/// options count from the first picture on.</summary>
[CreationOrder(WakeOrder.Screens)]
public sealed class MvcApp : AbstractMvcApp<MvcApp, GlobalVars, SharedGui, VarsManager>
{
    /// <summary>Share of the longest sight that is left with the option at its least.</summary>
    const float LeastSight = 0.1f;

    /// <summary>How far the main camera sees with the option at its most, in metres.</summary>
    public float CameraFarMultiplier = 500;
    /// <summary>
    /// Read by ShowClothes when ClothesShopClicked arrives. ClothesShop is 0 and so the default: a
    /// scene that sets nothing opens the clothes shop.
    /// </summary>
    public CharacterSelectorType characterSelectorType;
    /// <summary>
    /// Decides whether a player model is looked up, whether sight is applied, which view
    /// ShowMainViewClicked opens and whether ShowLoot checks the player's state first.
    /// </summary>
    public SceneType sceneType;

    /// <summary>
    /// While null, the clicks for the menu and the game do nothing, and OnInteraction enters no
    /// minigame zone.
    /// </summary>
    SceneLoadManager? sceneLoadManager;
    /// <summary>
    /// Stays null in scenes whose type requires no player model, so handlers must reach it through
    /// null checks.
    /// </summary>
    PlayerModel? player;

    protected override GlobalVars CreateVars() => new();

    /// <summary>
    /// The lookups come before the subscriptions, so that no handler can run with a field that has
    /// yet to be filled.
    /// </summary>
    protected override void OnInitalize()
    {
        sceneLoadManager = ServiceLocator.Get<SceneLoadManager>(showError: true);
        if (sceneType.IsRequiredPlayerModel())
            player = ServiceLocator.GetPlayerModel();
        else if (ServiceLocator.Get<SaveEntities>().OrNull() is { } saves)
            AbsentHero.Begin(saves.PlayerSave);
        // Whoever goes on from there begins anew.
        if (sceneType.IsMenuScene())
            SaveEnterPoint.Forget();
        SubscribeScenes();
        SubscribeMenus();
        SubscribeHero();
        SubscribeOffers();
        // The scale is global, so a scene entered from a paused or slowed one would otherwise keep
        // that speed.
        Time.Scale = 1;
        ApplySettings();
    }

    /// <summary>Far enough for the player's option, in metres.</summary>
    public void ApplySight(float sightSetting)
    {
        // Asked for by its tag: when a scene begins no camera is switched on yet.
        if (!sceneType.IsMenuScene() && ServiceLocator.GetGameObject(Tags.MainCamera, showError: true).OrNull() is { } eye)
            eye.Find<Camera>()!.farClip = CameraFarMultiplier * Math.Clamp(sightSetting, LeastSight, 1);
    }

    /// <summary>
    /// Without saved settings it returns at once, and sight, volumes and quality stay as they are.
    /// A missing volume or quality manager skips its own step alone.
    /// </summary>
    void ApplySettings()
    {
        if (ServiceLocator.Get<SaveEntities>(showError: true).OrNull()?.SettingsSave is not { } settings)
            return;
        // With CameraFarMultiplier at 500, a setting of 0.5 gives 250 metres, while 0 is raised to
        // LeastSight and gives 50.
        ApplySight(settings.sightSetting);
        if (ServiceLocator.Get<AudioVolumeManager>(showError: true).OrNull() is { } volumes)
        {
            volumes.SetSoundsVolume(settings.soundVolume);
            volumes.SetMusicVolume(settings.musicVolume);
        }
        ServiceLocator.Get<QualityManager>(showError: true).OrNull()?.SetQualityLevel(settings.graphicQuality);
    }

    void SubscribeScenes()
    {
        On(MessageID.InputSignal.MenuSceneClicked, (_, _) => sceneLoadManager.OrNull()?.LoadMainMenu());
        On(MessageID.InputSignal.GameSceneClicked, (_, _) => sceneLoadManager.OrNull()?.LoadGame());
        On(MessageID.InteractiveObject.Interaction, OnInteraction);
        On(MessageID.Game.SceneLoadingStarted, (_, progress) => Show(PanelType.LoadingScreen, progress));
    }

    void SubscribeMenus()
    {
        Opens(MessageID.InputSignal.OptionsClicked, PanelType.Options);
        Opens(MessageID.InputSignal.PauseClicked, PanelType.Pause);
        // Goes back to whichever gameplay view was shown last, while ShowMainViewClicked picks the
        // default view of the scene type.
        On(MessageID.InputSignal.ResumeClicked, (_, _) => viewsManager.ShowLastGameplayView());
        On(MessageID.InputSignal.ShowMainViewClicked, (_, _) => Show(PanelTypeHelper.GetDefaultView(sceneType)));
        Opens(MessageID.InputSignal.ShowMapClicked, PanelType.Map);
        Opens(MessageID.GUI.ShowSkills, PanelType.Skills);
        On(MessageID.Game.ShowPlayersGuide, (guide, _) => Show(PanelType.PlayersGuide, guide));
        On(MessageID.Game.Message, (_, text) => Nest(PanelType.Message, text));
        On(MessageID.Cloud.ActivationRequest, (asker, _) => Nest(PanelType.ConfirmDialog, asker));
        // Dialogs with another kind of context are passed over here.
        On(MessageID.DialogView.ShowDialogView, (_, dialog) =>
        {
            if (dialog is YesNoViewContext)
                Show(PanelType.YesNoView, dialog);
        });

        Opens(MessageID.InputSignal.GunShopClicked, PanelType.GunShop);
        Opens(MessageID.InputSignal.SkateShopClicked, PanelType.SkateShop);
        On(MessageID.InputSignal.LootShopClicked, (_, _) => ServiceLocator.Get<GameLootShopManager>().OrNull()?.StartProcess());
        Opens(MessageID.InputSignal.DogShopClicked, PanelType.DogShop);
        // The context is the sender. When CharacterSelectorButton sends the message, that is the
        // button itself.
        On(MessageID.InputSignal.CharacterSelectorClicked, (stand, _) => Show(PanelType.CharacterSelector, stand));
        On(MessageID.InputSignal.ClothesShopClicked, (stand, _) => ShowClothes(stand));
    }

    void SubscribeHero()
    {
        On(MessageID.InputSignal.NextWeaponClicked, (_, _) => player?.WeaponInventory.OrNull()?.SwitchGun());
        // The vehicle is read from the player's monitor and not from the message. If any link in
        // that chain is missing, the type is null and ScreenOf falls back to PanelType.Vehicle.
        On(MessageID.Vehicle.Enter, (_, _) => Show(ScreenOf(player?.PlayerMonitor.OrNull()?.GetVehicle().OrNull()?.type)));
        On(MessageID.Vehicle.Leave, (_, _) => ShowOnFoot());
        Opens(MessageID.Player.FlyingStarted, PanelType.Flying);
        On(MessageID.Player.FlyingStopped, (_, _) =>
        {
            // Another screen may have taken over before the flight ended. Without this check,
            // going on foot would replace it.
            if (viewsManager.CompareActiveViewType(PanelType.Flying))
                ShowOnFoot();
        });
        Opens(MessageID.Player.SwimingStarted, PanelType.Swiming);
        On(MessageID.Player.SwimingStopped, (_, _) =>
        {
            // Goes straight to the game screen and does not ask the swim controller again, as
            // ShowOnFoot would.
            if (viewsManager.CompareActiveViewType(PanelType.Swiming))
                Show(PanelType.Game);
        });
        // These two are named methods because UnsubscribeRespawn has to hand over the same
        // delegates again; a lambda written anew there would not be equal to the one subscribed.
        On(MessageID.Player.DiedLate, OnDied);
        On(MessageID.Player.Respawned, OnRespawned);
        Opens(MessageID.Player.Busted, PanelType.Busted);
        On(MessageID.Player.RestStarted, (place, _) => Show(PanelType.Resting, place));
        // Whoever was struck down or arrested there reads that instead.
        On(MessageID.Player.RestEnded, (_, _) =>
        {
            if (viewsManager.CompareActiveViewType(PanelType.Resting))
                Show(PanelType.Game);
        });
        // In the fight club death is no matter of screens.
        On(MessageID.PrisonFightClub.UnsubscribeRespawn, (_, _) =>
        {
            // Nothing in this class subscribes the pair again apart from SubscribeHero, so the
            // dead and respawn screens stay out until the scene's screens are initialised anew.
            ServiceLocator.UnsubscribeMessage(MessageID.Player.DiedLate, this, OnDied);
            ServiceLocator.UnsubscribeMessage(MessageID.Player.Respawned, this, OnRespawned);
        });
    }

    /// <summary>Whoever sends one of these is what the screen is about, or sends it along.</summary>
    void SubscribeOffers()
    {
        On(MessageID.Quest.Offer, (provider, _) =>
        {
            // Any other sender is ignored, so the offer screen can count on an IQuestProvider as
            // its context when opened from here.
            if (provider is IQuestProvider)
                Show(PanelType.QuestOffer, provider);
        });
        On(MessageID.Quest.Notification, (manager, _) => Show(PanelType.QuestNotification, manager));
        On(MessageID.Quest.Failed, (manager, _) => Show(PanelType.QuestFailed, manager));
        On(MessageID.Quest.Completed, (manager, _) =>
        {
            // One that was settled in passing has been paid, and there is nothing to read.
            if (manager is IQuestManager quests && quests.ActiveQuest.Exists())
                Show(PanelType.QuestCompleted, manager);
        });
        // The panel travels as a boxed PanelType in the message's data. The cast throws on null,
        // so a sender must always name a screen.
        On(MessageID.LootSystem.ShowScreen, (_, screen) => ShowLoot((PanelType)screen!));
        On(MessageID.Minigame.Start, (game, _) => Show(PanelType.HackingScreen, game));
        On(MessageID.Reward.HackingFinished, (_, reward) => Show(PanelType.HackingResult, reward));
        On(MessageID.Reward.OfferRewardedAd, (_, reward) => Nest(PanelType.NoIAPOffers, reward));
        // Opens no screen itself: HelpOut asks the reward manager for an offer.
        On(MessageID.InputSignal.PurchaseScreenOpenClicked, (_, _) => HelpOut());
        On(MessageID.Dog.ReviveOffer, (dogs, _) => Show(PanelType.DogRevive, dogs));
        On(MessageID.Garage.GarageOffer, (_, garage) => Show(PanelType.GarageOffer, garage));
        Opens(MessageID.StockExchange.ShowMarket, PanelType.StockExchangeMarket);
        On(MessageID.StockExchange.BuyTransaction, (_, share) => Show(PanelType.StockExchangeBuyTransaction, share));
        On(MessageID.StockExchange.SellTransaction, (_, share) => Show(PanelType.StockExchageSellTransaction, share));
        On(MessageID.HairDressing.GameCompleted, (_, result) => Show(PanelType.HairDressingCompletedGameResult, result));
        On(MessageID.AirTracks.ShowAirTracksView, (_, _) => Nest(PanelType.AirTracksMinigame));
        On(MessageID.AirTracks.ShowAirTracksSelectionView, (_, _) => Nest(PanelType.AirTracksSelection));
    }

    /// <summary>
    /// The answer receives the sender first and the data second. Which of the two becomes the
    /// screen's context differs from message to message, so check the sender before swapping them.
    /// The owner passed here must match the one given when unsubscribing.
    /// </summary>
    void On(string message, Action<object?, object?> answer) => ServiceLocator.SubscribeMessage(message, this, answer);

    /// <summary>
    /// For screens that need no context: sender and data are both dropped, and the view is shown
    /// with null.
    /// </summary>
    void Opens(string message, PanelType screen) => On(message, (_, _) => Show(screen));

    /// <summary>Without such a screen in this scene the present one stays.</summary>
    void Show(PanelType screen, object? context = null)
    {
        if (viewsManager.GetView(screen).Exists())
            viewsManager.ShowView(screen, context);
    }

    /// <summary>
    /// Keeps the same rule as Show, that a panel missing from the scene changes nothing, but goes
    /// through ShowNestedView.
    /// </summary>
    void Nest(PanelType screen, object? context = null)
    {
        if (viewsManager.GetView(screen).Exists())
            viewsManager.ShowNestedView(screen, context);
    }

    /// <summary>
    /// The game screen comes first, and swimming then replaces it if the swim controller can run,
    /// for instance when a vehicle is left in water. Without a player or controller the comparison
    /// with true fails and the game screen stays.
    /// </summary>
    void ShowOnFoot()
    {
        Show(PanelType.Game);
        if (player?.SwimController.OrNull()?.Runnable() == true)
            Show(PanelType.Swiming);
    }

    void ShowClothes(object? stand)
    {
        if (characterSelectorType == CharacterSelectorType.ClothesShop)
            Show(PanelType.ClothesShop, stand);
        else if (characterSelectorType == CharacterSelectorType.CharacterSelector)
            Show(PanelType.CharacterSelector, stand);
    }

    /// <summary>In the city the camera takes a moment to the boxes: whoever pauses, dies or is arrested meanwhile has left them.</summary>
    void ShowLoot(PanelType screen)
    {
        // In SceneType.Game, either another active view or a downed player gives the camera back
        // and opens nothing. A missing PlayerRespawner counts as not down. In other scene types
        // the first test fails and the screen opens whatever is active.
        if (sceneType == SceneType.Game && (!viewsManager.CompareActiveViewType(PanelType.Game)
            || ServiceLocator.Get<PlayerRespawner>().OrNull()?.IsPlayerDown == true))
            ServiceLocator.Get<CameraManager>().OrNull()?.SetPlayerCamera();
        else
            Show(screen);
    }

    /// <summary>The player cannot pay for what he wants.</summary>
    static void HelpOut()
    {
        if (ServiceLocator.Get<RewardManager>().OrNull() is { } rewards)
            rewards.OfferRewardedVideo(null);
        else
            Log.Error("RewardManager can not be found!");
    }

    void OnDied(object? sender, object? data) => Show(PanelType.Dead);

    void OnRespawned(object? sender, object? data) => Show(PanelType.Respawn);

    /// <summary>
    /// The sender's type alone decides, and the first match wins. Two of the tests are for
    /// interfaces, so a class that implements one and also fits a later branch is taken by the
    /// earlier; keep that in mind when adding or moving a case. A sender that fits no branch is
    /// ignored.
    /// </summary>
    void OnInteraction(object? sender, object? data)
    {
        if (sender is IATMContext)
            Show(PanelType.ATMOffer, sender);
        else if (sender is HouseShoppingZone house)
            Show(PanelType.HouseShop, house.Context);
        else if (sender is AirplaneShoppingZone)
            Show(PanelType.AirplaneSelection);
        else if (sender is FurnitureShoppingZone)
            Show(PanelType.FurnitureShop, sender);
        else if (sender is IRestContext)
            Show(PanelType.RestOffer, sender);
        else if (sender is HouseRoomShoppingZone room)
            Show(PanelType.HouseRoomShop, room.Room);
        else if (sender is Customer customer)
        {
            // He may have left since the player looked at him.
            if (customer.IsWaiting)
                Show(PanelType.HairDressingShop, customer);
        }
        else if (sender is MiniGameTriggerZoneBase zone && sceneLoadManager.Exists())
            zone.Enter(sceneLoadManager);
        else if (sender is ChristmasTreeTriggerZone)
            ServiceLocator.SendMessage(MessageID.Gifts.CheckGifts, this);
    }

    /// <summary>
    /// Null matches the last arm too, so an unknown or missing vehicle gets the general vehicle
    /// screen.
    /// </summary>
    static PanelType ScreenOf(VehicleType? vehicle) => vehicle switch
    {
        VehicleType.Helicopter => PanelType.Helicopter,
        VehicleType.Bicycle or VehicleType.Gyroboard or VehicleType.Skateboard => PanelType.Bicycle,
        VehicleType.Tank => PanelType.Tank,
        VehicleType.Mech => PanelType.Mech,
        VehicleType.Airplane => PanelType.Airplane,
        _ => PanelType.Vehicle,
    };
}
