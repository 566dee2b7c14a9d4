/*
 * Builds the dance game's pop-ups: result, failure, high score, download and cache dialogs, plus
 * the words of praise. Build creates them hidden and writes the references into the
 * DancingManager, which is how the game gets at them. The popup manager and the stars controller
 * made here also go onto the screen as components, so they must be assigned before the screen is
 * put together.
 */
using App.Dancing;
using App.GUI.Buttons;
using Content.Screens;
using Content.Ui;
using static Content.Ui.Choices;
using static Content.Ui.UiKit;

namespace Content.Places.Club.Dance;

/// <summary>What comes up over the songs and at the end of a dance.</summary>
static class DanceDialogs
{
    const int GoOnText = 11735;
    const float Width = 440, StarSize = 84;

    public static SceneObject Build(DancingManager game, AudioClip cheer, AudioClip bigCheer)
    {
        // Kept in variables because each label is needed twice: as a row in a dialog, and further
        // down as the target the popup manager writes to.
        var (points, money, best, progress) = (Title(""), Heading(""), Title(""), Text(""));
        SceneObject[] stars = [.. Enumerable.Range(0, 3).Select(static _ => Star())];
        var places = Piece("Stars", new UiRect()).Sized(height: StarSize + 8);
        for (var i = 0; i < stars.Length; i++)
        {
            // Centres lie 102 apart, at -102, 0 and 102. A grey star goes in first and the earned
            // one over it; as the latter starts out inactive, the grey one shows until it is
            // switched on.
            var across = (i - 1) * (StarSize + 18);
            places.Children.Add([Picture("Star", StarSize, UiStyle.Secondary).At(0.5f, 0.5f, across), stars[i].At(0.5f, 0.5f, across)]);
        }
        // One object in two roles: the button in the download dialog and the manager's
        // cancelSongDownloadButton.
        var goOn = Closing().With(new BackToMusicMenuButton());
        var (success, failed, high) = (
            Dialog("Success", Title("").Saying(11730), places, Row(points.Growing(), Coin(26), money),
                Closing().With(new ExitDancingButton())),
            Dialog("Failed", Text("").Saying(11731), Closing().With(new ExitDancingButton())),
            Dialog("Best", Text("").Saying(11732), best, Closing().With(new BackToMusicMenuButton())));
        // In the second dialog the Accept key belongs to the closing button, as everywhere, so
        // pressing it out of habit keeps the songs; deleting has no key assigned here.
        var (fetching, throwing) = (
            Dialog("Fetching", darkness: 0.05f, place: new(240, -250), [progress, goOn]),
            Dialog("Throw away", Text("").Saying(11734), Row(
                Answer(11736, "Close", UiStyle.Danger).With(new DeleteCachedSongsConfirmationButton()).Growing(),
                Closing(100, "Back", UiStyle.Secondary).With(new BackToMusicMenuButton()).Growing())));

        // Both get the same array, so the order of the stars, left to right, is the same for
        // either.
        game.starsParticles = stars;
        game.starsController = new() { starFX = stars };
        // Every Find has to hit, as the results are used without a check. In the success dialog
        // the three stars have a UiPanelAnimation too, so the dialog's own must be the one found
        // first.
        game.dancingPopupManager = new()
        {
            songSuccessDialog = success.Find<UiPanelAnimation>()!, songFailedDialog = failed.Find<UiPanelAnimation>()!,
            newHighScoreDialog = high.Find<UiPanelAnimation>()!, songDownloadingDialog = fetching.Find<UiPanelAnimation>()!,
            deleteCacheDialog = throwing.Find<UiPanelAnimation>()!, cancelSongDownloadButton = goOn,
            pointsText = points.Find<Label>()!, moneyText = money.Find<Label>()!, highScoreText = best.Find<Label>()!,
            songDownloadingText = progress.Find<Label>()!,
        };
        var praise = Praise(game, cheer, bigCheer);
        var screen = Screen("Dialogs", [.. praise, success, failed, high, fetching, throwing])
            .With(game.dancingPopupManager).With(game.starsController);
        screen.Find<Canvas>()!.sortOrder = 11;
        return screen;
    }

    static SceneObject Dialog(string name, params SceneObject[] rows) => Dialog(name, darkness: 0.4f, place: default, rows);

    /// <summary>
    /// The place counts from the middle of the screen. Upright screens drop the sideways part and
    /// stretch the other by 1.7: (240, -250) becomes (0, -425). The default stays in the middle
    /// either way.
    /// </summary>
    static SceneObject Dialog(string name, float darkness, Vector2 place, SceneObject[] rows)
    {
        var dialog = Piece(name, new UiRect(), EasesIn()).Filling();
        dialog.Children.Add([SceneScreens.Veil(darkness), Sheet(Width, rows).At(0.5f, 0.5f, place.X, place.Y)
            .Upright(sheet => sheet.At(0.5f, 0.5f, 0, place.Y * 1.7f))]);
        dialog.Active = false;
        return dialog;
    }

    /// <summary>Whichever key one tries.</summary>
    static SceneObject Closing(int textID = GoOnText, string icon = "Check", Color? color = null) =>
        Answer(textID, icon, color ?? UiStyle.Primary, "Back").With(new KeyPress { input = "Accept" });

    /// <summary>
    /// Starts at 2.4 times its size and transparent, then springs into place within 0.35 seconds
    /// once it is shown.
    /// </summary>
    static SceneObject Star()
    {
        var star = Picture("Star", StarSize, UiStyle.Primary)
            .With(new UiPanelAnimation { intro = new() { Alpha = 0, Scale = 2.4f, Seconds = 0.35f, Easing = Easing.Spring } });
        star.Children.Add(new SceneObject("Glitter") { Components = { Sparks.Burst(UiStyle.Primary), new OnGlass() } });
        star.Active = false;
        return star;
    }

    /// <summary>A word for each rise of the combo, and one more for whoever stays up there.</summary>
    static SceneObject[] Praise(DancingManager game, AudioClip cheer, AudioClip bigCheer)
    {
        // The index ties everything together: text 11721 + i, the small cheer for the first two
        // and the big one for the last two, and the same slot in game.announcerEffects.
        var words = new SceneObject[4];
        game.announcerEffects = new AnnouncerEffect[words.Length];
        for (var i = 0; i < words.Length; i++)
        {
            // The entrance goes on the outer piece and the boom on the word inside it, so each
            // effect has an object of its own to scale.
            var (move, boom) = (new UiPanelAnimation { intro = new() { Alpha = 0, Scale = 0.4f, Seconds = 0.4f, Easing = Easing.Spring } },
                new TextBoomEffect { boomScaleCurve = DanceScreen.Jump });
            var voice = new AudioSource { clip = i < 2 ? cheer : bigCheer };
            var word = Floating("", 54).Saying(11721 + i).With(boom).Filling();
            word.Find<Label>()!.color = UiStyle.Primary;
            words[i] = Piece("Praise", new UiRect(), move, voice).Sized(760, 80).At(0.5f, 0.5f, -120, 230)
                .Upright(static word => word.At(0.5f, 0.5f, 0, 320));
            words[i].Children.Add(word);
            words[i].Active = false;
            game.announcerEffects[i] = new(move, boom, voice);
        }
        return words;
    }
}
