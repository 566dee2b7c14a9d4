using Content.Hud;
using Content.Ui;
using static Content.Hud.ActionKeys;
using static Content.Screens.SceneScreens;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>What belongs to one way of moving; the rest of the HUD is shared.</summary>
static class PlayScreens
{
    /// <param name="isInCity">Elsewhere no dog is set on anybody, no eyes burn, and ropes have nothing to hold on to.</param>
    public static SceneObject OnFoot(bool isInCity)
    {
        var (attack, jump, sprint) = (Key("Attack", "Punch"), Key("Jump", "Jump"), Key("Sprint", "Run"));
        var (aim, stick, launch) = (Key("Aim", "Aim"), Key("StickRocket", "Rocket"), Key("LaunchStickyRockets", "Fire"));
        var dog = isInCity ? Key("DogAttack", "Dog") : null;
        var shop = SharedHud.Offer("Shop", "Bag", "StartShopping", Floating("", UiStyle.BodySize).Saying(270010));
        var garage = SharedHud.Offer("Garage", "House", "GarageDoors", Floating("", UiStyle.BodySize).Saying(310010));
        var (first, second, third) =
            (Key("PrimaryAbility", "Star"), Key("SecondaryAbility", "Star"), Key("TertiaryAbility", "Star"));
        var rockets = Caption("");
        // A key holds a place in its row; the button itself is its only child.
        stick.Children[0].Children.Add(rockets.Sized(16, 16).At(1, 1, -2, -2));
        // Below what there is to do, clear of the hero and of the caption of what he can use.
        var tip = SharedHud.Corner("Tip", new(0.5f, 1), SharedHud.Plate("Tank", SharedHud.Task().Words.Saying(31230)))
            .Sized(760, 40).At(0.5f, 1, 0, SharedHud.BelowTasks);

        return Played("Game", tip, shop, garage,
            LowerRow([first, second, third, .. dog.Exists() ? [dog] : Array.Empty<SceneObject>(), launch, stick, aim,
                .. isInCity ? [Key("Rope", "Climb")] : Array.Empty<SceneObject>(), sprint, jump, attack]))
            .With(new GameView
            {
                attackButton = attack, jumpButton = jump, sprintButton = sprint, shopButton = shop, garageButton = garage,
                aimButton = aim, stickRocketButton = stick, launchRocketsButton = launch, dogAttackButton = dog,
                rocketCountLabel = rockets.Find<Label>(), findTankLabel = tip,
                primaryAbilityButton = first, secondaryAbilityButton = second, tertiaryAbilityButton = third,
            })
            .With(new GameViewController());
    }

    public static SceneObject Flying() =>
        Played("Flying", LowerRow(Key("Rope", "Climb"), Key("FlyDown", "ArrowDown"), Key("FlyUp", "ArrowUp"))).With(new FlyingView());

    public static SceneObject Swimming()
    {
        var rope = Key("Rope", "Climb");
        return Played("Swimming", LowerRow(rope, Key("Sprint", "Run"), Key("FlyDown", "ArrowDown"), Key("FlyUp", "ArrowUp")))
            .With(new SwimingView { ropeButton = rope });
    }

    public static SceneObject Dead() => Fallen("Dead", 4008, UiStyle.Text).With(new DeadView());

    public static SceneObject Busted() => Fallen("Busted", 4009, UiStyle.Energy).With(new BustedView())
        .With(new ShownSound { clip = Resources.Load<AudioClip>("Sounds/Interface/Busted") });

    /// <summary>A screen under which the player steers; the mouse is his while it is there.</summary>
    public static SceneObject Played(string name, params SceneObject[] pieces)
    {
        var screen = Waiting(PlayScreen(name, LookPad.Build(), SharedHud.BetweenCorners(pieces)).With(new CursorGrip()), order: 0);
        // The next one has its keys in the same places: they would lie over each other.
        screen.Find<Canvas>()!.secondsToFade = 0;
        return screen;
    }

    static SceneObject Fallen(string name, int text, Color color)
    {
        var word = Floating("", 64).Saying(text).Sized(900, 90).At(0.5f, 0.5f)
            .With(new UiPanelAnimation { intro = new() { Alpha = 0, Scale = 1.25f, Seconds = 0.6f } });
        word.Find<Label>()!.color = color;
        return Waiting(Screen(name, Veil(0.35f), word));
    }
}
