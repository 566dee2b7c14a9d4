/*
 * Loads the proving ground for each case and plays its real screens through simulated keys, the
 * wheel and messages. The cases follow one pattern: bring up a screen by key, by message or
 * through `ViewsManager`, let time run so that it can react, and then read the active view, the
 * settings, the hero or the log. `Shown` and `Settings` look their objects up in the world on each
 * use. Together they cover pausing and the way back, the HUD, the map, weapons, vehicles and
 * sound.
 */
using App.GUI.HUD;
using EasyButton = App.GUI.InputHandling.EasyButton;

namespace Game.Tests.Screens;

/// <summary>The real screens, pressed by keys as players press them.</summary>
public sealed class PlayedScreensTests : GameTest
{
    public PlayedScreensTests()
    {
        SceneLoader.Load("ProvingGround");
        Run(0.2f);
    }

    static PanelType Shown => World.Find<ViewsManager>()!.GetActiveView()!.GetViewType();

    static SettingsSaveEntity Settings => World.Find<SaveEntities>()!.SettingsSave;

    [Fact]
    public void Escape_pauses_and_leads_back_and_the_mouse_is_free_meanwhile()
    {
        Assert.Equal(PanelType.Game, Shown);
        Assert.True(Input.CursorCaptured);
        Press(Key.Escape);
        Assert.Equal(PanelType.Pause, Shown);
        Assert.False(Input.CursorCaptured);
        // The pause is tested against a tiny limit, so a scale that is not exactly zero passes
        // too.
        Assert.True(Time.Scale < 0.001f);
        Assert.False(World.Find<SharedGui>()!.scoreSnippet.uiTransform!.Object.Active);

        Press(Key.Escape);
        Assert.Equal(PanelType.Game, Shown);
        Assert.True(Input.CursorCaptured);
        Assert.Equal(1, Time.Scale);
        Assert.True(World.Find<SharedGui>()!.scoreSnippet.uiTransform!.Object.Active);
        Assert.Empty(Log.Errors);
    }

    [Theory]
    [InlineData(Key.F1, PanelType.PlayersGuide)]
    [InlineData(Key.K, PanelType.Skills)]
    [InlineData(Key.M, PanelType.Map)]
    public void The_key_that_opens_a_screen_closes_it(Key key, PanelType screen)
    {
        Press(key);
        Assert.Equal(screen, Shown);
        // The same key now has to be answered by the open screen, not by the game.
        Press(key);
        Assert.Equal(PanelType.Game, Shown);
    }

    [Theory]
    [InlineData("tank", "Minigun")]
    [InlineData("acidTank", "Drop")]
    [InlineData("sprayTank", "Drop")]
    [InlineData("fireTruck", "Drop")]
    [InlineData("clownCar", "Person")]
    public void The_sign_of_a_vehicles_weapon_pictures_what_comes_out_of_it(string kind, string icon)
    {
        var vehicle = Resources.Load<SceneObject>("Vehicles/" + kind)!.Instantiate(new Vector3(0, 0.1f, 0), Quaternion.Identity)
            .Find<VehicleComponents>()!;
        // Puts the hero straight into the seat with the driver that fits this type, so no walk to
        // the door has to be waited for.
        new VehicleDrivers(ServiceLocator.GetPlayerModel().HeroObject!).For(vehicle.type)!.RunDirectlySitting(vehicle);
        Run(1);
        // `Single` also fails when there is no such sign or more than one, so exactly one of the
        // two may exist for the vehicle.
        var sign = World.FindAll<EasyButton>().Single(static button => button.axisName is "TankMinigun" or "WaterShoot");
        Assert.Equal(Resources.Load<Icon>("Icons/" + icon), sign.FindBelow<AbilityPicture>()!.Find<Image>()!.picture);
    }

    [Fact]
    public void Nothing_stands_before_what_the_camera_shows_by_itself()
    {
        var signs = World.Find<YieldsToShots>()!.Find<CanvasGroup>()!;
        // Doesn't play by itself, so that the second it lasts is counted from `Play`: after 0.5
        // seconds the shot is still running, after 1.5 it is over.
        var shot = new CameraSimpleLerp { Duration = 1, PlayOnEnable = false };
        World.Place(new SceneObject("Shot") { Components = { shot } });
        shot.Play();
        Run(0.5f);
        Assert.Equal(0, signs.alpha);
        Run(1);
        Assert.Equal(1, signs.alpha);
    }

    [Fact]
    public void The_mouse_stays_caught_when_the_hero_gets_into_a_vehicle_and_out()
    {
        foreach (var screen in new[] { PanelType.Vehicle, PanelType.Game })
        {
            World.Find<ViewsManager>()!.ShowView(screen);
            // Asserted without a `Run` in between, so the mouse has to be caught as soon as the
            // view has changed.
            Assert.True(Input.CursorCaptured);
        }
    }

    [Fact]
    public void Every_list_can_be_walked_with_arrows_and_an_option_counts_at_once()
    {
        Press(Key.Escape);
        Press(Key.Down);
        Press(Key.Down);
        Press(Key.Enter);
        Assert.Equal(PanelType.Options, Shown);

        // Walks up four times at most and then left twice at most, and stops as soon as the wanted
        // entry is selected. If it is never reached, the asserts after Enter are what fails.
        for (var i = 0; i < 6 && Chosen != "31215"; i++)
            Press(i < 4 ? Key.Up : Key.Left);
        Press(Key.Enter);
        Assert.Equal(0, Settings.graphicQuality);
        Assert.Equal(0, QualitySettings.ShadowDistance);

        Press(Key.Escape);
        Assert.Equal(PanelType.Pause, Shown);
        // Moves the slider up first, so that the step to the left has room even if it stood at its
        // lowest value.
        Press(Key.Right);
        // The sum of the five settings spares the test from knowing which slider is selected: a
        // step down on any of them lowers it.
        var before = Settings.screenSensitivyX + Settings.screenSensitivyY + Settings.soundVolume + Settings.musicVolume
            + Settings.sightSetting;
        Press(Key.Left);
        var after = Settings.screenSensitivyX + Settings.screenSensitivyY + Settings.soundVolume + Settings.musicVolume
            + Settings.sightSetting;
        Assert.True(after < before);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void The_map_opens_where_the_hero_is_and_moves_and_zooms()
    {
        Press(Key.M);
        Assert.Equal(PanelType.Map, Shown);
        var map = World.Find<MapViewController>()!;
        var hero = ServiceLocator.GetPlayerModel().Transform!.Position;
        Assert.Equal(Maths.Flat(hero), Maths.Flat(map.mapCamera.Transform.Position));

        var size = map.GetOrthographicSize();
        Hands.Hold(Key.Equal);
        Run(0.5f);
        Hands.Release(Key.Equal);
        // This key makes the size grow, which shows more of the map.
        Assert.True(map.GetOrthographicSize() > size);
        Press(Key.D);
        Assert.True(map.mapCamera.Transform.Position.X > hero.X || hero.X < 110);
        Press(Key.M);
        Assert.Equal(PanelType.Game, Shown);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void The_wheel_zooms_on_the_map_and_changes_the_weapon_of_a_hero_who_stands_in_the_street()
    {
        var (hero, save) = (ServiceLocator.GetPlayerModel(), World.Find<SaveEntities>()!.PlayerSave.GetGunSave(GunType.Pistol)!);
        (save.buyed, save.ammo) = (true, 10);
        hero.WeaponInventory!.SwitchToGun(GunType.Pistol);
        Run(0.7f);
        Press(Key.M);
        var map = World.Find<MapViewController>()!;
        var size = map.GetOrthographicSize();
        Hands.Scroll(-1);
        Run(0.5f);
        Assert.NotEqual(size, map.GetOrthographicSize());
        Press(Key.M);
        Run(0.7f);
        // A hero who lies on the ground must not change his weapon. The pistol in his hand
        // afterwards also shows that the turn of the wheel on the map didn't reach him.
        hero.RagdollHelper!.Ragdolled = true;
        Run(0.1f);
        Hands.Scroll(-1);
        Run(0.1f);
        Assert.Equal(GunType.Pistol, hero.ShotController!.gunType);

        // Once he is controlled again, the same turn of the wheel does change the weapon, so the
        // check before didn't pass merely because the wheel was dead.
        RunUntil(() => hero.PlayerController!.Controlled);
        Hands.Scroll(-1);
        Run(0.7f);
        Assert.NotEqual(GunType.Pistol, hero.ShotController.gunType);
    }

    [Fact]
    public void After_a_look_at_the_options_one_still_sits_at_the_wheel()
    {
        World.Find<ViewsManager>()!.ShowView(PanelType.Vehicle);
        Press(Key.Escape);
        ServiceLocator.SendMessage(MessageID.InputSignal.OptionsClicked, this);
        Assert.Equal(PanelType.Options, Shown);
        Assert.True(Time.Scale < 0.001f);
        // The first Escape leads from the options to the pause, the second from there to the view
        // that was paused, which is the vehicle's and not the game's.
        Press(Key.Escape);
        Press(Key.Escape);
        Assert.Equal(PanelType.Vehicle, Shown);
    }

    [Fact]
    public void A_dot_to_aim_with_is_there_only_for_guns_and_powers()
    {
        var dot = World.Find<SharedGui>()!.crosshair.uiTransform!.Find<Image>()!;
        var hero = ServiceLocator.GetPlayerModel();
        Assert.True(dot.Enabled);
        // The dot was there for the powers alone. With neither power nor gun it has to go.
        hero.Agent!.AbilityManager!.ClearAllAbilities();
        Run(0.1f);
        Assert.False(dot.Enabled);
        var save = World.Find<SaveEntities>()!.PlayerSave.GetGunSave(GunType.Pistol)!;
        (save.buyed, save.ammo) = (true, 10);
        hero.WeaponInventory!.SwitchToGun(GunType.Pistol);
        Run(0.7f);
        Assert.True(dot.Enabled);
        hero.WeaponInventory.SwitchToUnarmed(GunType.Unknown);
        Run(0.7f);
        Assert.False(dot.Enabled);
    }

    [Fact]
    public void The_picture_turns_with_a_bicycle_and_is_the_heros_again_when_he_gets_off()
    {
        var hero = ServiceLocator.GetPlayerModel();
        var eye = ServiceLocator.GetCamera()!.Transform;
        // The bicycle stands 120 degrees away from where the camera looks, so the camera can only
        // come within 10 degrees of it by turning along.
        var bicycle = Resources.Load<SceneObject>("Vehicles/bicycle")!
            .Instantiate(hero.Transform!.Position + hero.Transform.Forward * 2, Maths.Euler(0, eye.EulerAngles.Y + 120));
        Run(0.1f);
        var rider = hero.HeroObject!.Find<BicycleDriver>()!;
        rider.RunDirectlySitting(bicycle.Find<VehicleComponents>()!);
        Run(3);
        Assert.Equal(PanelType.Bicycle, Shown);
        // `DeltaAngle` takes the shorter way round, so 359 and 1 are 2 degrees apart and not 358.
        Assert.InRange(Maths.DeltaAngle(eye.EulerAngles.Y, bicycle.Transform.EulerAngles.Y), -10, 10);

        rider.Stop();
        Run(5);
        Assert.Equal((PanelType.Game, RigCameraMode.Player), (Shown, World.Find<RigCamera>()!.Mode));
    }

    [Fact]
    public void A_driver_switches_the_radio_with_a_key()
    {
        var radio = World.Find<RadioPlayer>()!;
        // The view has to be active before the next line casts it to `VehicleView` and switches
        // its radio control on.
        World.Find<ViewsManager>()!.ShowView(PanelType.Vehicle);
        ((VehicleView)World.Find<ViewsManager>()!.GetActiveView()!).radioControl!.Object.Active = true;
        Run(0.1f);
        Press(Key.O);
        Assert.False(radio.IsStopped);
        Press(Key.O);
        Assert.True(radio.IsStopped);
    }

    [Fact]
    public void The_key_of_cars_and_doors_takes_what_the_screen_offers_and_leaves_the_car_alone()
    {
        var hero = ServiceLocator.GetPlayerModel();
        var ahead = hero.Transform!.Position + hero.Transform.Forward * 2;
        // The car stands 4 metres ahead and the thing 2, so both are near when the key is pressed.
        Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(ahead + hero.Transform.Forward * 2, Maths.Euler(0, 90));
        var navigator = hero.HeroObject!.Find<PlayerNavigator>()!;
        var (thing, used) = (Place(new InteractiveObject()), 0);
        thing.Transform.Position = ahead;
        thing.Interaction += () => used++;
        thing.Register();
        Run(0.7f);
        Assert.True(World.Find<SharedGui>()!.interactButton.uiTransform!.Object.Active);
        Press(Key.E);
        // The thing has taken the key, and the hero must not have set out for the car as well.
        Assert.Equal(1, used);
        Assert.False(navigator.Navigating);

        thing.Object.Active = false;
        Run(0.7f);
        Press(Key.E);
        Assert.Equal(1, used);
        // He may still be on his way or already sit inside by now, so either counts.
        Assert.True(navigator.Navigating || hero.PlayerMonitor!.GetVehicle().Exists());
    }

    [Theory]
    [InlineData(PanelType.Game, "Nothing near enough for a rocket", "No rocket is stuck anywhere yet")]
    [InlineData(PanelType.Vehicle)]
    [InlineData(PanelType.Swiming)]
    [InlineData(PanelType.Pause)]
    public void Keys_for_rockets_that_can_do_nothing_say_why_where_one_could_stick_some(PanelType screen, params string[] why)
    {
        // With one rocket in stock, the lack of ammunition can't be the reason why nothing
        // happens.
        World.Find<SaveEntities>()!.PlayerSave.GetGunSave(GunType.StickyRocket)!.ammo = 1;
        List<string> told = [];
        ServiceLocator.SubscribeMessage(MessageID.GUI.ShowText, this, (_, text) => told.Add((string)text!));
        World.Find<ViewsManager>()!.ShowView(screen);
        Run(0.1f);
        Press(Key.R, Key.T);
        // On the screens without texts in their data `why` is empty, so there the keys have to
        // stay silent. In the game both messages must come, in this order.
        Assert.Equal(why, told);
    }

    [Theory]
    [InlineData(PanelType.Map)]
    [InlineData(PanelType.PlayersGuide)]
    [InlineData(PanelType.Message)]
    [InlineData(PanelType.ConfirmDialog)]
    [InlineData(PanelType.YesNoView)]
    [InlineData(PanelType.MusicSelection)]
    [InlineData(PanelType.Respawn)]
    [InlineData(PanelType.RewardSelection)]
    [InlineData(PanelType.RestOffer)]
    public void Escape_leads_back_into_the_game_from_whatever_stops_it(PanelType screen)
    {
        // Nested, so that the game's view remains below for Escape to return to. The yes-no view
        // is the one that gets a context here.
        World.Find<ViewsManager>()!.ShowNestedView(screen, screen == PanelType.YesNoView ? new YesNoViewContext() : null);
        Run(0.5f);
        Assert.Equal(screen, Shown);
        Press(Key.Escape);
        Assert.Equal(PanelType.Game, Shown);
        Assert.Equal(1, Time.Scale);
        Assert.True(Input.CursorCaptured);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void After_the_music_screen_one_hears_what_was_on_before(bool isRadioOn)
    {
        var (music, radio) = (ServiceLocator.Get<MusicPlayer>()!, ServiceLocator.Get<RadioPlayer>()!);
        music.Play();
        if (isRadioOn)
            radio.SetNextStation();
        World.Find<ViewsManager>()!.ShowNestedView(PanelType.MusicSelection);
        Run(0.1f);
        Press(Key.Escape);
        // Exactly one of the two may be on afterwards: the radio if a station had been set before,
        // otherwise the music.
        Assert.Equal((isRadioOn, !isRadioOn), (!radio.IsStopped, music.IsAutoplay));
    }

    [Fact]
    public void Every_screen_of_the_scene_comes_up_without_a_fault()
    {
        var views = World.Find<ViewsManager>()!;
        foreach (var view in views.GetViews())
        {
            views.ShowView(view.GetViewType());
            Run(0.1f);
            Assert.Equal(view, views.GetActiveView());
        }
        // Keeps the loop from passing with a scene that has hardly any views.
        Assert.True(views.GetViews().Length > 20);
        Assert.Empty(Log.Errors);
    }

    /// <summary>
    /// Empty when nothing is selected or the selection has no localized text, so the loop that
    /// looks for an entry simply goes on pressing.
    /// </summary>
    static string Chosen => Selection.Current.OrNull()?.FindBelow<LocalizedText>().OrNull()?.textID.ToString() ?? "";
}
