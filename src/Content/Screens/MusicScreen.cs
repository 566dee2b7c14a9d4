/*
 * Builds the music screen: a switch for all music at the top, a scrolling list of songs, and a way
 * back. Build wires the switch, the back button and the content of the list into the view,
 * together with one row from Song as a template. The list itself starts empty, and the template is
 * not placed in it.
 */
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Ui.Choices;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>A list of all songs.</summary>
static class MusicScreen
{
    public static SceneObject Build()
    {
        var check = Picture("Check", 20, UiStyle.Primary).At(0.5f, 0.5f);
        // The view gets the switch but no reference to this mark, so the name is the only handle
        // given to it; look for its uses before changing it.
        check.Name = "ImageCheckMark";
        var on = Piece("Music", new UiRect(), new Image { picture = UiStyle.WellPanel, color = UiStyle.Well },
            new Button { pictures = new() { Selected = UiStyle.ChosenWellPanel } }, Sounding()).Sized(32, 32);
        on.Children.Add(check);

        var list = List(396);
        // The object that holds the rows inside the scroll view, not the list around it.
        var rows = list.Find<ScrollView>()!.content!.Object;
        var back = Answer(31207, "Back", UiStyle.Primary, "Back");
        var sheet = Sheet(560, Row(Title("").Saying(31204).Growing(), Text("").Saying(31225).Sized(150), on), list, back).At(0.5f, 0.5f);
        return Waiting(Screen("Music", Veil(), sheet), order: 12)
            .With(new MusicSelectionView
            {
                buttonClose = back.Find<Button>(), buttonMusicEnabled = on.Find<Button>(), listRect = rows,
                rowTemplate = Song().Find<SongListItemControl>()!,
            })
            .With(new MusicSelectionViewController()).With(new ScreenKeys { first = on.Find<Button>() });
    }

    /// <summary>
    /// One row, with its parts wired to its control. Here the check mark is handed over as an
    /// image, unlike the one in the switch above. Play and stop are both in the row from the start
    /// and have buttons of their own.
    /// </summary>
    static SceneObject Song()
    {
        var (check, name) = (Picture("Check", 20, UiStyle.Primary).At(0.5f, 0.5f), Text(""));
        var box = Piece("In the list", new UiRect(), new Image { picture = UiStyle.WellPanel, color = UiStyle.Well },
            new Button { pictures = new() { Selected = UiStyle.ChosenWellPanel } }).Sized(32, 32);
        box.Children.Add(check);
        var (play, stop) = (IconButton("Play", UiStyle.Secondary, 34), IconButton("Pause", UiStyle.Primary, 34));
        return Row(box, name.Growing(), play, stop).Sized(height: 40).With(new SongListItemControl
        {
            imageSelected = check.Find<Image>(), text = name.Find<Label>()!, buttonEnable = box.Find<Button>(),
            buttonPlay = play.Find<Button>(), buttonStop = stop.Find<Button>(),
        });
    }
}
