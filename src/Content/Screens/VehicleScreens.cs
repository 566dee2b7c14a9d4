/*
 * Builds the six screens for the hero in or on a vehicle. Each one makes its action keys, lets
 * PlayScreens.Played set them into the common frame, and adds a view and a controller. Keys that
 * the view must show, hide or change are kept in variables and handed over; the others are made in
 * place and work by their input name alone. The car also has offers, a load bar and a radio, the
 * mech two weapon racks, and the aeroplane a stick in place of the usual look around.
 */
using Content.Hud;
using Content.Ui;
using static Content.Hud.ActionKeys;
using static Content.Screens.PlayScreens;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>At a wheel, in a saddle or behind a control stick.</summary>
static class VehicleScreens
{
    /// <summary>
    /// Each call builds all six anew. SceneScreens asks for them in the city and on the air tracks.
    /// </summary>
    public static SceneObject[] All() => [Car(), Bicycle(), Helicopter(), Tank(), Mech(), Airplane()];

    static SceneObject Car()
    {
        var shoot = Key("WaterShoot", "Drop");
        var (up, down) = (Key("PitchforkUp", "ArrowUp"), Key("PitchforkDown", "ArrowDown"));
        var dump = Key("DumpStart", "Bag");
        // These offers use the same place in the middle at a height of 124, so they would cover
        // each other if shown together. Lowering and tipping use the same inputs as keys in the
        // lower row.
        var (lower, lift) = (Offer("PitchforkDown", "ArrowDown", 320910), Offer("LiftContainer", "ArrowUp", 320911));
        var tip = Offer("DumpStart", "Bag", 320912);
        // The box may be up while a dumpster waits before the fork.
        var back = Offer("DumpEnd", "ArrowDown", 320913).At(0.5f, 0, -26, 210);
        var turn = Note(320914);
        var load = Gauges.Bar(UiStyle.Primary, 200, 9).At(1, 0, -24, 160);
        var radio = Radio();
        // Jumping is there as an input but has no key in the row, unlike on the bicycle. The view
        // gets the icons for water and clown, so that it can change the picture on the shooting
        // key.
        return Played("Vehicle", LowerRow(dump, down, up, shoot), lower, lift, tip, back, turn, load, radio, Unseen("VehicleJump"))
            .With(new VehicleView
            {
                waterShootButton = shoot, liftButton = lift, pitchforkUpButton = up, pitchforkDownButton = down,
                water = Icon("Drop"), clown = Icon("Person"),
                dumpStartButton = dump, dumpEndButton = back, lowerForkOffer = lower, tipOffer = tip, turnRoundHint = turn,
                capacityBar = load.Find<ProgressBar>(),
                radioControl = radio.Find<RadioPlayerControl>(),
            })
            .With(new VehicleViewController());
    }

    /// <summary>In the middle, below the vehicle.</summary>
    static SceneObject Offer(string button, string icon, int caption) =>
        SharedHud.Offer(button, icon, button, Floating("", UiStyle.BodySize).Saying(caption)).At(0.5f, 0, -26, 124);

    /// <summary>Below the signs in the upper left corner, before the sky: the station between two arrows.</summary>
    static SceneObject Radio()
    {
        // The name has 146 by 30 at most, so it is kept from wrapping into a second line.
        var name = Text("");
        (name.Find<Label>()!.alignment, name.Find<Label>()!.wraps) = (new(0.5f, 0.5f), false);
        var (last, next) = (IconButton("ArrowLeft", UiStyle.Card, 30), IconButton("ArrowRight", UiStyle.Card, 30));
        var (play, stop) = (IconButton("Play", UiStyle.Card, 30), IconButton("Pause", UiStyle.Card, 30));
        next.Components.Add(new KeyPress { input = "NextStation" });
        last.Components.Add(new KeyPress { input = "LastStation" });
        // Play and stop listen to the same input, so one key serves both.
        play.Components.Add(new KeyPress { input = "Radio" });
        stop.Components.Add(new KeyPress { input = "Radio" });
        var radio = Piece("Radio", new UiRect(), new Image { picture = UiStyle.CardPanel, color = UiStyle.Glass },
            new HorizontalLayout { spacing = 3, padding = 6, alignment = new(0.5f, 0.5f), stretches = false },
            new RadioPlayerControl
            {
                textName = name.Find<Label>()!, buttonPrev = last.Find<Button>(), buttonNext = next.Find<Button>(),
                buttonPlay = play.Find<Button>(), buttonStop = stop.Find<Button>(),
            }).Sized(318, 38).At(0, 1, 24, -64)
            .Upright(static radio => radio.At(0, 1, 24, 30));
        // The row fits only with one of play and stop hidden: three letters of 16, three buttons
        // of 30 and the name of 146 make 284, and six gaps of 3 and two edges of 6 bring it to 314
        // of 318. With both shown it would need 347.
        radio.Children.Add([KeyName("B"), last, name.Sized(146, 30), next, KeyName("N"), play, stop, KeyName("O")]);
        return radio;
    }

    /// <summary>
    /// Only draws the letter. The binding is in the KeyPress of the button beside it, so the letter
    /// has to be changed by hand when the key for that input changes.
    /// </summary>
    static SceneObject KeyName(string key)
    {
        var name = Caption(key).Sized(16, 30);
        (name.Find<Label>()!.color, name.Find<Label>()!.alignment) = (UiStyle.Primary, new(0.5f, 0.5f));
        return name;
    }

    static SceneObject Bicycle()
    {
        var jump = Key("VehicleJump", "Jump");
        return Played("Bicycle", LowerRow(jump)).With(new BicycleView { vehicleJumpButton = jump }).With(new BicycleViewController());
    }

    static SceneObject Helicopter()
    {
        var landing = Note(31282);
        // The view gets the landing note alone. The four keys aren't handed over, so it has no
        // hold on them.
        return Played("Helicopter", landing,
            LowerRow(Key("FlyDown", "ArrowDown"), Key("FlyUp", "ArrowUp"), Key("Rockets", "Rocket"), Key("MiniGun", "Minigun")))
            .With(new HelicopterView { landingNote = landing }).With(new HelicopterViewController());
    }

    /// <summary>Words below the vehicle.</summary>
    static SceneObject Note(int textID) => Floating("", UiStyle.BodySize).Saying(textID).Sized(600, 30).At(0.5f, 0, 0, 160);

    static SceneObject Tank()
    {
        // Gun and acid share one input and differ in their icon. The view holds both and can show
        // the one that suits the tank, while the input stays the same.
        var (gun, acid, rockets) = (Key("TankMinigun", "Minigun"), Key("TankMinigun", "Drop"), Key("TankRockets", "Rocket"));
        return Played("Tank", LowerRow(rockets, acid, gun))
            .With(new TankView { minigunButton = gun, acidButton = acid, rocketsButton = rockets })
            .With(new TankViewController());
    }

    static SceneObject Mech()
    {
        var (up, down, change) =
            (Key("MechFlyUpButton", "ArrowUp"), Key("MechFlyDownButton", "ArrowDown"), Key("MechTechnologyButton", "Wrench"));
        // Two racks of 36 make 72, which leaves 12 of the height of 84 for the gap between them.
        // The attack keys aren't given to the view.
        return Played("Mech", LowerRow(down, up, change, Key("MechSecondaryAttack", "Rocket"), Key("MechPrimaryAttack", "Minigun")),
            Column(Rack("SwitchWeapon", "Tab"), Rack("SwitchGrenade", "H")).Sized(260, 84).At(1, 0, -24, 158))
            .With(new MechView
            {
                buttonFlyUp = up, buttonFlyDown = down, buttonTechnology = change, imageFly = Icon("Fly"),
                imageTransform = Icon("Wrench"),
            })
            .With(new MechViewController());
    }

    /// <summary>The weapon at one arm between two arrows.</summary>
    static SceneObject Rack(string input, string key)
    {
        // Only the right arrow gets the key, so the keyboard goes forward through the weapons and
        // the left arrow is for the pointer.
        var name = Heading("");
        var (last, next) = (IconButton("ArrowLeft", UiStyle.Card, 30), IconButton("ArrowRight", UiStyle.Card, 30));
        next.Components.Add(new KeyPress { input = input });
        return UiKit.Row(last, name.Growing(), next, KeyName(key).Sized(36, 30)).Sized(260, 36).With(new WeaponSwitchControl
        {
            textWeapon = name.Find<Label>(), buttonPrev = last.Find<Button>(), buttonNext = next.Find<Button>(),
        });
    }

    static SceneObject Airplane()
    {
        var reset = Key("AirplaneReset", "Restart");
        var (warning, seconds) = SharedHud.Task();
        // The warning and its countdown share one plate, placed at BelowTasks so that it keeps
        // clear of the tasks at the upper edge. The view gets both labels.
        return Played("Aeroplane", LowerRow(reset, Key("VehicleBack", "ArrowDown"), Key("VehicleForward", "ArrowUp")),
            SharedHud.Corner("Border", new(0.5f, 1), SharedHud.Plate("Border", warning.Saying(31231), seconds))
                .At(0.5f, 1, 0, SharedHud.BelowTasks))
            .With(new AirplaneView
            {
                buttonReset = reset, textWarning = warning.Find<Label>(), textCountdown = seconds.Find<Label>(),
            })
            .With(new AirplaneViewController()).SteeredByPad();
    }

    /// <summary>The mouse holds the stick instead of looking around.</summary>
    static SceneObject SteeredByPad(this SceneObject screen)
    {
        // Relies on Played having put a ScreenPad somewhere below the screen; without one the next
        // line fails on null. The search includes inactive objects, since the pad may be switched
        // off at this time.
        var pad = screen.FindBelow<ScreenPad>(includeInactive: true)!;
        pad.axesName = "";
        // The stick goes on the pad's own object, so switching the pad off stops the stick as
        // well.
        pad.Object.Components.Add(new FlightStick());
        return screen;
    }
}
