/*
 * Builds the panel for choosing a song. Build lays out the sheet and then shares its labels and
 * buttons between two owners: the view gets the chosen song's name, best score and buttons, the
 * explorer the list, the row templates and the status texts. The explorer also receives the view,
 * so that step has to follow the making of the view. Panel is the frame that the dance screen uses
 * as well.
 */
using App.Dancing;
using App.GUI.Buttons;
using Content.Places.Club.Songs;
using Content.Screens;
using Content.Ui;
using static Content.Ui.Choices;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Places.Club.Dance;

/// <summary>The list of songs, with what can be done with the chosen one.</summary>
static class SongScreen
{
    const float Width = 430, RowHeight = 40, StatusWidth = 290;
    const int FindText = 11737, ClearText = 11738, OwnSongsText = 11708;

    public static SceneObject Build(DropboxFileExplorer explorer, DropboxMusicManager library)
    {
        var list = List(300);
        var (name, best, size, status) = (Heading(""), Caption(""), Caption(""), Caption(""));
        // Play, buy and fetch all bind Interact, so which of them is active decides what the key
        // does.
        var play = Answer(11710, "Play", UiStyle.Primary).With(new PlaySongButton()).Pressed("Interact", UiStyle.Ink);
        var buy = Answer(11711, "Coin").With(new BuySongButton()).Pressed("Interact", UiStyle.Ink);
        var fetch = Answer(11712, "ArrowDown").With(new DownloadSongButton()).Pressed("Interact", UiStyle.Primary);
        var silent = Text("").Saying(11713);
        silent.Find<Label>()!.color = UiStyle.Danger;
        silent.Active = false;
        var ownSongs = Caption("").Saying(OwnSongsText);
        ownSongs.Find<LocalizedText>()!.displayTextValue = SongFolder.PlaceInWords;
        ownSongs.Find<Label>()!.wraps = status.Find<Label>()!.wraps = true;
        var sheet = Sheet(Width, Title("").Saying(11700), silent, list, Row(name.Growing(), best),
            Row(status.Sized(StatusWidth).Growing(), size), play, buy, fetch, ownSongs,
            Row(Answer(FindText, "Restart").With(new RefreshSongListButton()).Growing(),
                Answer(ClearText, "Bin").With(new DeleteCachedSongsButton()).Growing()),
            Answer(31110, "Back").With(new ExitDancingSceneButton()).Pressed("Back", UiStyle.Primary));
        var view = new DancingSongSelectionView
        {
            dbMusicMgr = library, selectedSongText = name.Find<Label>()!, highScoreText = best.Find<Label>()!,
            buySongButton = buy, playSongButton = play, downloadSongButton = fetch, noInternetSection = silent,
            buySongButtonText = buy.FindBelow<LocalizedText>(includeInactive: true)!,
        };
        // Rows belong in the content of the scroll view, the part that moves, and not in the
        // scroll view itself.
        explorer.list = list.Find<ScrollView>()!.content!.Object;
        (explorer.rowTemplate, explorer.loadingRowTemplate) = (SongRow(), Text("").Saying(11714).Sized(height: RowHeight));
        (explorer.fileStatusText, explorer.songSizeInfo) = (status.Find<Label>()!, size.Find<Label>()!);
        explorer.dancingView = view;
        return Panel("Songs", sheet.At(0, 0.5f, 40)).With(view).With(new DancingSongSelectionViewController())
            .With(new ScreenKeys { followsMouse = false });
    }

    /// <summary>One of those that come and go under the manager of panels.</summary>
    public static SceneObject Panel(string name, params SceneObject[] pieces)
    {
        // Fills the whole screen, so that the pieces can be anchored to its edges, as the sheet is
        // to the left one.
        var panel = Piece(name, new UiRect(), EasesIn()).Filling();
        panel.Children.Add(pieces);
        return panel;
    }

    /// <summary>
    /// Built once and handed to the explorer as its template. The loading row has the same height
    /// of 40, so one can take the other's place without shifting the list.
    /// </summary>
    static SceneObject SongRow()
    {
        var (name, padlock, arrow) = (Text(""), Picture("Lock", 18, UiStyle.FaintText), Picture("ArrowDown", 18, UiStyle.FaintText));
        var (coin, price) = (Coin(16), Caption(""));
        // The array goes to the row's component and, spread out, into the children, so both mean
        // the same three pictures.
        SceneObject[] stars = [.. Enumerable.Range(0, 3).Select(static _ => Picture("Star", 18, UiStyle.Primary))];
        var row = Piece("Song", new UiRect(), new Image { picture = UiStyle.CardPanel, color = UiStyle.Card },
            new HorizontalLayout { padding = new(14, 0), spacing = UiStyle.Small, alignment = new(0, 0.5f), stretches = false },
            new ListViewButton(), Sounding(),
            new DancingSongGridRow { songText = name.Find<Label>()!, stars = stars, lockImage = padlock, downloadImage = arrow,
                priceText = price.Find<Label>()!, coin = coin });
        // The order of the children is their order from left to right; the growing name takes the
        // spare width and pushes the rest to the right edge.
        row.Children.Add([name.Growing(), .. stars, coin, price, padlock, arrow]);
        return row.Sized(height: RowHeight);
    }
}
