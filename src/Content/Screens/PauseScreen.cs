/*
 * Builds the pause screen: a column of ways to go on at the left edge and a sheet with five
 * sliders at the right. Build wires the sliders, the title, the remark and two of the buttons into
 * the PauseView. The other ways, such as resuming or leaving for the menu, act through the
 * component that is given to Choice and are not known to the view.
 */
using App.GUI.Buttons;
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Ui.Choices;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>On the left where to go, on the right how the game steers, sounds and looks.</summary>
static class PauseScreen
{
    public static SceneObject Build(bool hasMap)
    {
        var (title, remark) = (Title(""), Caption(""));
        // Answers to the Pause key too, and is where the keys start.
        var resume = Choice(31200, "Play", new ResumeButton()).Keyed("Pause");
        // These two get no component of their own, so they need their references in the view;
        // without them a press would lead nowhere.
        var (guide, music) = (Choice(31203, "Info"), Choice(31204, "Music"));
        // The order here is the order on the screen. Without a map the spread adds an empty array,
        // so no gap is left and the Map key has no button here.
        SceneObject[] ways =
        [
            resume, .. hasMap ? [Choice(31201, "Map", new ShowMapButton()).Keyed("Map")] : Array.Empty<SceneObject>(),
            Choice(31202, "Settings", new OptionsButton()), music, guide,
            Choice(31205, "Menu", new MenuSceneButton()),
        ];
        var column = Column([title, remark.Sized(height: 34), .. ways]).Filling(new(56, 0, 36, 0));
        // To the left and halfway up, so the column stays in the middle with or without the map.
        column.Find<VerticalLayout>()!.alignment = new(0, 0.5f);
        // Over the whole height, and a little beyond for the way in.
        var menu = Piece("Ways", new UiRect { anchorMin = Vector2.Zero, anchorMax = new(0, 1), pivot = new(0, 0.5f),
            sizeDelta = new(392, 4) }, new Image { color = UiStyle.Sheet }, EasesIn(-24, 0)).With(column)
            .Upright(static menu => menu.Filling(-2));

        // All start at 0; the present values are not set here. Each slider is used twice below,
        // beside its text and in the view, and both have to name the same one.
        var (lookX, lookY, sound) = (SliderBar(0), SliderBar(0), SliderBar(0));
        var (songs, sight) = (SliderBar(0), SliderBar(0));
        // Stands 96 in from the right edge. On an upright screen the menu fills the whole area,
        // and the sheet moves to the middle of the bottom, 60 above the edge.
        var options = Sheet(560, Setting(31210, lookX), Setting(31211, lookY), Setting(31212, sound), Setting(31213, songs),
            Setting(31214, sight)).At(1, 0.5f, -96).Upright(static options => options.At(0.5f, 0, 0, 60));
        return Waiting(Screen("Pause", Veil(), menu, options))
            .With(new PauseView
            {
                touchpadSensitivityXSlider = lookX.Find<Slider>()!, touchpadSensitivityYSlider = lookY.Find<Slider>()!,
                soundVolumeSlider = sound.Find<Slider>()!, musicVolumeSlider = songs.Find<Slider>()!,
                viewDistanceSlider = sight.Find<Slider>()!, buttonPlayersGuide = guide.Find<Button>(),
                buttonMusicSettings = music.Find<Button>(), textTitle = title.Find<Label>()!, textRemark = remark.Find<Label>()!,
            })
            .With(new PauseViewController()).With(new ScreenKeys { first = resume.Find<Button>() });
    }

    /// <summary>
    /// The slider keeps a width of 230 and the words take the rest, so all five sliders line up.
    /// </summary>
    static SceneObject Setting(int textID, SceneObject slider) => Row(Text("").Saying(textID).Growing(), slider.Sized(230));
}
