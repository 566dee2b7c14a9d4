/*
 * Builds the options screen, used both from the main menu and from the paused game. Build makes
 * four quality buttons through Level and three switches, lays them on one sheet and wires them
 * into the OptionsView. The flag isInMenu decides what the back button does and is passed on to
 * the view as well.
 */
using App.GUI.Buttons;
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Ui.Choices;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>Four steps of quality in a row, what each draws, and switches for single things.</summary>
static class OptionsScreen
{
    public static SceneObject Build(bool isInMenu)
    {
        // Gives Level the numbers 0 to 3, so the place in the array is also the quality level.
        var levels = Enumerable.Range(0, 4).Select(Level).ToArray();
        var (shadows, effects, cloud) = (Switch(), Switch(), Switch());
        var message = Text("").Sized(height: 52);
        // The card is wired as a whole besides the switch in it, so the view can reach both.
        var extra = Card(Setting(31224, cloud));
        var music = Answer(31204, "Music");
        // Only the component differs: in the menu it leads to the main view, in the game to the
        // pause. Look and key are the same.
        var back = Answer(31207, "Back", UiStyle.Primary, "Back").With(isInMenu ? new ShowMainViewButton() : new PauseButton());
        var sheet = Sheet(660, Title("").Saying(31202), Row(levels), message, Setting(31222, shadows), Setting(31223, effects),
            extra, Row(back.Growing(), music.Growing())).At(0.5f, 0.5f);
        return Waiting(Screen("Options", Veil(), sheet))
            .With(new OptionsView
            {
                isInMenu = isInMenu,
                qualityButtons = [.. levels.Select(level => level.Children[^1].Find<Image>())], toggleShadows = shadows.Find<Toggle>()!,
                toggleImageEffecs = effects.Find<Toggle>()!, toggleCloud = cloud.Find<Toggle>()!,
                messageText = message.Find<Label>()!, otherSettings = extra, buttonMusicSettings = music.Find<Button>(),
                highlightedColor = UiStyle.Primary, cloudDisabledColor = UiStyle.FaintText,
            })
            .With(new OptionsViewController()).With(new ScreenKeys { first = back.Find<Button>() });
    }

    /// <summary>A line below the words lights up when it is the present one.</summary>
    static SceneObject Level(int level)
    {
        // The text numbers have to follow each other: level 0 says 31215 and level 3 says 31218.
        var button = TextButton("").Saying(31215 + level).With(new QualityLevelButton { qualityLevel = level }).With(Sounding());
        // Must remain the last child, because Build takes the image with Children[^1]. It is 28
        // narrower than the button and 3 high, and lets the pointer through to the button.
        button.Children.Add(Piece("Line", new UiRect { anchorMin = Vector2.Zero, anchorMax = new(1, 0), sizeDelta = new(-28, 3),
            anchoredPosition = new(0, 6) }, new Image { color = UiStyle.Text with { A = 0.12f }, catchesPointer = false }));
        return button.Growing();
    }

    static SceneObject Setting(int textID, SceneObject control) => Row(Text("").Saying(textID).Growing(), control);
}
