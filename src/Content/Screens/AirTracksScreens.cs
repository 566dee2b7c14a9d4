/*
 * Builds the three screens of the stunt tracks: the choice of a track, the display while driving
 * and the offer to skip. Each method first makes its buttons and labels, then lays them out, and
 * last hands the same objects to a view, with a controller beside it. Nothing here reacts to a
 * click itself; the controls reach the rest of the game through the fields of the view, so a
 * control that is replaced must be replaced in both places.
 */
using Content.Hud;
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Ui.Choices;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>Over the stunt tracks: choosing one, driving it, and a way past what is too hard.</summary>
static class AirTracksScreens
{
    public static SceneObject Selection()
    {
        var (last, next) = (Arrow("ArrowLeft", "ShopLeft"), Arrow("ArrowRight", "ShopRight"));
        // Both start empty, as the track is not known here; their labels go to the view as
        // trackNameText and trackFinishedText.
        var (name, time) = (Title(""), Heading(""));
        name.Find<Label>()!.alignment = time.Find<Label>()!.alignment = new(0.5f, 0.5f);
        time.Find<Label>()!.color = UiStyle.Primary;
        var (start, exit) = (Answer(32010, "Play", UiStyle.Primary, "Accept"), Answer(31100, "Back", key: "Back"));
        // The view gets the card as well as the label in it, so that frame and time can be shown
        // or hidden together.
        var finished = Card(time);
        return Waiting(Screen("Choosing a track",
                Sheet(560, Row(last, name.Growing(), next), finished, Row(exit.Growing(), start.Growing())).At(0.5f, 0, 0, 40)), order: 0)
            .With(new AirTracksSelectionView
            {
                startButton = start.Find<Button>(), exitButton = exit.Find<Button>(), nextButton = next.Find<Button>(),
                previousButton = last.Find<Button>(), finishedFrame = finished, trackNameText = name.Find<Label>()!,
                trackFinishedText = time.Find<Label>()!,
            })
            .With(new AirTracksSelectionViewController());
    }

    public static SceneObject Run()
    {
        // Starts without text; its label goes to the view as timeText.
        var clock = Floating("", 52).Sized(200, 64).At(0.5f, 1, 0, -24);
        clock.Find<Label>()!.alignment = new(0.5f, 0.5f);
        var (back, leave) = (Way("Restart", 32011, "BackOnTrack"), Way("Back", 32012, "LeaveTrack"));
        return PlayScreens.Played("Track", clock,
                SharedHud.Corner("Ways", new(1, 0), back, leave).At(1, 0, -24, 24))
            .With(new AirTracksMiniGameView
            {
                respawnButton = back.Find<Button>(), exitButton = leave.Find<Button>(), timeText = clock.Find<Label>()!,
            })
            .With(new AirTracksMiniGameViewController());
    }

    public static SceneObject Skip()
    {
        var missing = Caption("").Saying(4023);
        var (watch, close) = (Answer(32016, "Play", UiStyle.Primary), Answer(32017, "Back", key: "Back"));
        // The notice lies within the column that the view holds as adsControl, so hiding the
        // column hides the notice too, whatever its own state.
        var video = Column(Text("").Saying(32015), watch, missing);
        return Waiting(Screen("A way past", Veil(), Sheet(500, Title("").Saying(32014), video, close).At(0.5f, 0.5f)))
            .With(new AirTracksAdSkipView
            {
                buttonClose = close.Find<Button>(), buttonWatchAd = watch.Find<Button>(), textAdsUnavailable = missing, adsControl = video,
            })
            .With(new AirTracksAdSkipViewController()).With(new ScreenKeys { first = close.Find<Button>() });
    }

    static SceneObject Arrow(string icon, string key) =>
        IconButton(icon).With(Sounding()).With(new KeyPress { input = key });

    /// <summary>A line with its key.</summary>
    static SceneObject Way(string icon, int text, string input)
    {
        // Kept on one line, so that the plate stays a single row of icon, words and key.
        var words = Text("").Saying(text);
        words.Find<Label>()!.wraps = false;
        var way = SharedHud.Plate(icon, Picture(icon, 18), words, KeyName(input)).With(new Button()).With(new KeyPress { input = input });
        // The button sits on the plate itself, so the plate's image has to take the pointer for
        // it.
        way.Find<Image>()!.catchesPointer = true;
        return way;
    }
}
