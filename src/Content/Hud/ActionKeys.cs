using Content.Ui;
using EasyButton = App.GUI.InputHandling.EasyButton;
using static Content.Ui.UiKit;

namespace Content.Hud;

/// <summary>
/// What the hero can do now, as small signs with their keys in the lower right corner. They are the game's on-screen buttons: keys
/// press them, and fingers where there are some.
/// </summary>
static class ActionKeys
{
    public const float Width = 46, Height = 58;

    /// <summary>From the lower edge; the buttons that all screens share stand in a row above those of one screen.</summary>
    const float Margin = 24, SharedRow = Margin + Height + UiStyle.Small;

    /// <summary>
    /// They work for as long as they are held, so a key that is down already counts: for whoever takes off, gets in or closes the map
    /// with his thumb on it.
    /// </summary>
    static readonly string[] held =
    [
        "Sprint", "Attack", "Laser", "Grenade", "FlyUp", "FlyDown", "MechFlyUpButton", "MechFlyDownButton", "VehicleForward",
        "VehicleBack", "WaterShoot", "TankMinigun", "TankRockets", "MiniGun", "Rockets", "MechPrimaryAttack", "MechSecondaryAttack",
    ];

    /// <summary>From right to left.</summary>
    public static SceneObject LowerRow(params SceneObject[] keys) => Placed(Margin, keys);

    public static SceneObject UpperRow(params SceneObject[] keys) => Placed(SharedRow, keys);

    public static SceneObject TopRow(params SceneObject[] keys) => Placed(SharedRow * 2 - Margin, keys);

    /// <summary>
    /// A place with the button in it. Screens show and hide the place; mini games, which have their own use for some buttons, the
    /// button below.
    /// </summary>
    public static SceneObject Key(string button, string icon)
    {
        var sign = Piece(button, new UiRect(), new Image { picture = UiStyle.CardPanel, color = UiStyle.Glass },
            new EasyButton { axisName = button, takesHeldKey = held.Contains(button) }, new PressLight()).Filling();
        sign.Children.Add(
        [
            Picture(icon, 26).With(new AbilityPicture()).At(0.5f, 1, 0, -7),
            KeyLabel(button).Sized(Width - 4, 18).At(0.5f, 0, 0, 4),
        ]);
        var place = Piece(button + " place", new UiRect(), new LayoutItem()).Sized(Width, Height);
        place.Children.Add(sign);
        return place;
    }

    /// <summary>A button that shows only its key, to stand beside something that tells the rest.</summary>
    public static SceneObject KeySign(string button)
    {
        var sign = Piece(button, new UiRect(), new Image { picture = UiStyle.CardPanel, color = UiStyle.Glass },
            new EasyButton { axisName = button }, new PressLight()).Sized(34, 34);
        sign.Children.Add(KeyLabel(button).Filling(3));
        return sign;
    }

    /// <summary>A button without a face, for what everybody finds with his keys.</summary>
    public static SceneObject Unseen(string button) => Piece(button, new UiRect(), new EasyButton { axisName = button });

    static SceneObject KeyLabel(string button) => Piece("Key", new UiRect(), new Label
    {
        fontSize = UiStyle.CaptionSize, weight = FontWeight.Bold, color = UiStyle.Primary, wraps = false,
        overflow = TextOverflow.Shrink, smallestSize = 8,
    }, new KeyCaption { button = button });

    static SceneObject Placed(float height, SceneObject[] keys)
    {
        var row = Piece("Actions", new UiRect(), new HorizontalLayout { spacing = 6, alignment = new(1, 0), stretches = false })
            .Sized(760, Height).At(1, 0, -Margin, height);
        row.Children.Add(keys);
        return row;
    }
}
