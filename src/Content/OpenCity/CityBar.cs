/*
 * Builds the screen with two buttons in its upper corners, one for the menu and one for the loot
 * room. Both go through Sounding for their click, and the loot button carries a pulsing badge as
 * its child.
 */
using App.GUI.Buttons;
using Content.Journeys;
using Content.Ui;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.OpenCity;

/// <summary>What the player can go to from anywhere in the city, at the upper edge of the screen.</summary>
static class CityBar
{
    const float Size = 56, BadgeSize = 30, Margin = 20;

    /// <summary>
    /// Offsets count from the anchored corner, so their signs point inwards: 20 and -20 at the
    /// left, -20 and -20 at the right.
    /// </summary>
    public static SceneObject Build() => UiKit.Screen("City bar",
        Sounding(IconButton("Menu", size: Size)).With(new MenuSceneButton()).At(0, 1, Margin, -Margin),
        LootButton().At(1, 1, -Margin, -Margin));

    static SceneObject LootButton()
    {
        var button = Sounding(IconButton("Gift", UiStyle.Primary, Size)).With(new LootRoomButton());
        button.Children.Add([Doorways.UnseenInto(SceneType.LootScene), LootBadge().At(1, 1, 10, 10)]);
        return button;
    }

    static SceneObject LootBadge()
    {
        // Does not catch the pointer, so that a press on the badge is not kept from the button
        // under it.
        var face = new Image { picture = UiStyle.TouchPanel, catchesPointer = false };
        var count = new Label { fontSize = UiStyle.BodySize, weight = FontWeight.Hero, color = UiStyle.Ink, wraps = false };
        // The badge component must hold the same face and label that are shown, or its changes
        // would not be seen.
        var badge = Piece("Loot boxes", new UiRect(), face,
            new UiPanelAnimation { loop = new() { Scale = 1.15f, Seconds = 1.4f } },
            new LootBoxBadge { face = face, count = count, colors = Resources.Load<RarityTextColors>("Settings/RarityColors")! });
        badge.Children.Add(Piece("Count", new UiRect(), count).Filling());
        return badge.Sized(BadgeSize, BadgeSize);
    }

    static SceneObject Sounding(SceneObject button) =>
        button.With(new AudioButton { clickSound = Resources.Load<AudioClip>("Sounds/Interface/Click") });
}
