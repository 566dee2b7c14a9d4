/*
 * Gathers what the hero could do now and writes it into the variables of GameView, which turns
 * them into buttons. OnInitialize fetches the services and the parts of the hero, and
 * FindHeroParts fetches those parts again whenever the player model reports a switch. OnShow sets
 * the camera, the tip and the powers; OnRefresh asks for all the rest. The order there matters,
 * since the vehicle check feeds the zones and the interaction. Much may be missing in a scene, so
 * most lookups have an answer for null.
 */
namespace App.GUI;

/// <summary>Looks every frame at what the hero could do.</summary>
public sealed class GameViewController : BaseController<GameView>
{
    const float SecondsBetweenVehicleChecks = 0.25f;
    const float TipSeconds = 6;
    const int MostTips = 2;

    readonly DurationTimer hideFindTankTimer = new();
    /// <summary>
    /// Belongs to the present hero: FindHeroParts empties and refills the same list.
    /// </summary>
    readonly List<AbstractVehicleDriver> drivers = [];
    CameraManager? cameraManager;
    ControlZoneProvider? controlZoneProvider;
    SaveEntities saveEntities = null!;
    PlayerModel player = null!;
    PlayerNavigator? navigator;
    DogManager? dogManager;
    BossManager? bossManager;
    Picture? defaultInteractionIcon;
    float updateVehicleButtonTimer;
    /// <summary>
    /// The first stays true once the tip has been chosen, so a later OnShow doesn't start it again;
    /// the second is true only until its timer starts.
    /// </summary>
    bool findTankDisplayed, isFindTankDue, hasRocketButtons;

    HistorySaveEntity HistorySave => saveEntities.HistorySave;

    /// <summary>The power in one of the hero's three places.</summary>
    public Ability? GetAbility(int order)
    {
        // Null comes back without an agent, without its manager, for an empty place and for an
        // order outside 0 to 2.
        var powers = player.Agent.OrNull()?.AbilityManager;
        if (!powers.Exists())
            return null;
        return order switch { 0 => powers.Primary, 1 => powers.Secondary, 2 => powers.Tertiary, _ => null };
    }

    protected override void OnInitialize()
    {
        cameraManager = ServiceLocator.Get<CameraManager>();
        controlZoneProvider = ServiceLocator.Get<ControlZoneProvider>();
        saveEntities = ServiceLocator.Get<SaveEntities>(showError: true)!;
        player = ServiceLocator.GetPlayerModel();
        // The event tells only of later switches, so the call after it is needed for the hero who
        // is there already.
        player.OnSwitch += _ => FindHeroParts();
        FindHeroParts();
        bossManager = ServiceLocator.Get<BossManager>();
        // Without settings the comparison is null != false, which is true: the rocket buttons are
        // missing only where a place switches them off.
        hasRocketButtons = ServiceLocator.Get<MinigameGameViewSettings>().OrNull()?.StickRocketEnabled != false;
        defaultInteractionIcon = SettingsManager.GameSettings.Interactions.DefaultIcon;
    }

    protected override void OnShow(bool resume)
    {
        cameraManager.OrNull()?.SetPlayerCamera();
        // The saved count limits the tip across games: 0 and 1 let it through, 2 doesn't. A scene
        // without a tank spawner leaves the flag alone.
        if (!findTankDisplayed && ServiceLocator.Get<TankSpawner>().Exists() && HistorySave.findTankDisplayedCount < MostTips)
            findTankDisplayed = isFindTankDue = true;
        ShowAbility(0, view.isPrimaryAbilitySet, view.primaryAbilityIcon);
        ShowAbility(1, view.isSecondaryAbilitySet, view.secondaryAbilityIcon);
        ShowAbility(2, view.isTertiaryAbilitySet, view.tertiaryAbilityIcon);
    }

    protected override void OnRefresh(bool force)
    {
        if (player.ClimbController.OrNull() is { } climber)
            view.playerClimbing.Value = climber.Running();
        view.playerPullingToRope.Value = player.PlayerAnimatorHandler.OrNull()?.PullToRope ?? false;
        // Comes before UpdateZones and UpdateInteraction, because both read closeToVehicle. After
        // them they would work with the value of the refresh before.
        UpdateVehicleType();
        UpdateZones();
        UpdateWeapons();
        UpdateTips();
        UpdateInteraction();
        UpdateDogControls();
        UpdateBossSnippet();
    }

    void FindHeroParts()
    {
        // Emptied before the check, so that without a hero no drivers of the last one are left to
        // be asked.
        drivers.Clear();
        if (player.HeroObject.OrNull() is not { } hero)
            return;
        hero.FindAll(drivers);
        navigator = hero.Find<PlayerNavigator>();
        dogManager = hero.Find<DogManager>();
    }

    void ShowAbility(int order, BoolVar isSet, ObjectVar<Picture> icon)
    {
        var ability = GetAbility(order);
        isSet.Value = ability.Exists();
        icon.Value = ability.OrNull()?.Settings.icon;
    }

    /// <summary>
    /// Decides which of the things at hand the one key means. A shop or clothes zone that is meant,
    /// or a garage that is meant and not open, wins over a vehicle. Without a vehicle
    /// prefersVehicle is false whatever the zones say.
    /// </summary>
    void UpdateZones()
    {
        // Without a provider the default gives three nulls, and IsIn answers false for each.
        var (garage, shop, clothes) = controlZoneProvider.OrNull() is { } zones
            ? (zones.GarageControlZone, zones.ShoppingZone, zones.ClothesShoppingZone) : default;
        view.closeToGarage.Value = IsIn(garage);
        view.closeToShop.Value = IsIn(shop) || IsIn(clothes);
        // An open door closes by itself, and the key is needed for the vehicles behind it.
        view.prefersVehicle.Value =
            view.closeToVehicle.Value && !(IsMeant(garage) && !garage!.IsOpen) && !IsMeant(shop) && !IsMeant(clothes);
    }

    static bool IsIn(PlayerZone? zone) => zone.OrNull() is { IsPlayerIn: true };

    /// <summary>Rather than the vehicle beside him.</summary>
    bool IsMeant(PlayerZone? zone) => IsIn(zone)
        && !(player.PlayerMonitor.OrNull() is { } hero && hero.PrefersVehicleTo(zone!.OfferTo(hero.Transform.Position)));

    void UpdateWeapons()
    {
        // Stands before the early return, so aiming is kept up to date for a hero without sticky
        // rockets too.
        view.zoomableGunEquiped.Value = player.AimingController.OrNull()?.CanAim ?? false;
        if (player.StickyRocketController.OrNull() is not { } rockets)
            return;
        view.canStickRocket.Value = rockets.CanStickRocket;
        view.canLaunchRockets.Value = rockets.CanLaunchRockets;
        view.rocketCount.Value = rockets.AvailableRocketCount;
        if (hasRocketButtons)
            rockets.ExplainRefusal();
    }

    void UpdateTips()
    {
        // The time starts only when the loading screen no longer covers the world; otherwise part
        // of the six seconds would pass unseen.
        if (isFindTankDue && !LoadingScreen.CoversWorld)
        {
            isFindTankDue = false;
            hideFindTankTimer.Run(TipSeconds);
        }
        if (hideFindTankTimer.TryFinish())
        {
            // Counted when the time has run out, not when the tip appears, so a tip cut short by
            // the end of the scene isn't counted.
            HistorySave.findTankDisplayedCount++;
            HistorySave.Save();
        }
        view.showFindTankTip.Value = hideFindTankTimer.InProgress();
        view.isPlayrsGuideAvailable.Value = !saveEntities.SettingsSave.isPlayersGuideRead;
    }

    /// <summary>The first driver who could get in, or who sits already, tells the kind.</summary>
    void UpdateVehicleType()
    {
        // Starts at 0, so the first refresh looks at once. After that, with frames of 0.02
        // seconds, 12 of them leave 0.01 and the 13th goes below 0 and looks again. In between
        // closeToVehicle keeps its value.
        updateVehicleButtonTimer -= Time.Delta;
        if (updateVehicleButtonTimer > 0)
            return;
        updateVehicleButtonTimer = SecondsBetweenVehicleChecks;
        // Only a clear false stops the search. Without a controller the comparison is null ==
        // false, which is not true, so drivers are still looked for.
        var driver = player.PlayerController.OrNull()?.HearsVehicleKey == false ? null : FindDriver();
        view.closeToVehicle.Value = driver.Exists();
        // With no driver the last kind stays in vehicleType, so closeToVehicle has to be asked
        // first.
        if (driver.Exists())
            vars.vehicleType.Value = (int)driver.DriverType;
    }

    AbstractVehicleDriver? FindDriver()
    {
        // Without a navigator a vehicle counts as at hand. When it is not at hand, only a driver
        // who is running already can pass the first loop.
        var isAtHand = navigator.OrNull()?.IsAtHand != false;
        foreach (var driver in drivers)
            if (driver.Exists()
                && (isAtHand && driver.Runnable(useTargetTrigger: false, checkOpenableVelocity: false) || driver.Running()))
                return driver;
        // A car that is near counts as well, and the motorbike that threw him off: he walks there by himself.
        if ((navigator.OrNull()?.MeantVehicle).OrNull() is { } near && (near.type == VehicleType.Car || near.LostRider.InProgress()))
            foreach (var driver in drivers)
                if (driver.OrNull()?.DriverType == near.type)
                    return driver;
        return null;
    }

    void UpdateInteraction()
    {
        if (player.PlayerMonitor.OrNull() is not { } monitor)
            return;
        var offered = monitor.InteractiveObjectSensor.InteractiveObject;
        // Standing by a vehicle isn't enough to hide the offer; the monitor must prefer the
        // vehicle as well.
        view.canInteract.Value = offered.Exists() && !(view.closeToVehicle.Value && monitor.PrefersVehicle);
        // With nothing offered the old icon stays, as the button is hidden then anyway.
        if (offered.Exists())
            view.interactionIcon.Value = offered.icon ?? defaultInteractionIcon;
    }

    void UpdateDogControls()
    {
        // A hero without dogs leaves both variables as they are.
        if (!dogManager.Exists())
            return;
        view.canDogAttack.Value = dogManager.IsAnyDogAlive;
        // With all of them alive it is empty.
        view.isDogsReviveOverviewAvailble.Value = true;
    }

    void UpdateBossSnippet()
    {
        if (bossManager.Exists())
            view.isBossSnippetAvaiable.Value = bossManager.ShowsBossStats;
    }
}
