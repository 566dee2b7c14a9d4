using App.GUI.Buttons;
using Content.Journeys;
using Content.Ui;
using static Content.Ui.Controls;

namespace Content.Hud;

/// <summary>What the player can go to from anywhere in the city, at the upper edge of the screen.</summary>
static class CityBar
{
    const float Size = 56, Margin = 20;

    public static SceneObject Build() => UiKit.Screen("City bar",
        Sounding(IconButton("Menu", size: Size)).With(new MenuSceneButton()).At(0, 1, Margin, -Margin),
        LootButton().At(1, 1, -Margin, -Margin));

    static SceneObject LootButton()
    {
        var button = Sounding(IconButton("Gift", UiStyle.Primary, Size)).With(new LootRoomButton());
        button.Children.Add([Doorways.UnseenInto(SceneType.LootScene), LootBoxBadge.Build().At(1, 1, 10, 10)]);
        return button;
    }

    static SceneObject Sounding(SceneObject button) =>
        button.With(new AudioButton { clickSound = Resources.Load<AudioClip>("Sounds/Interface/Click") });
}
