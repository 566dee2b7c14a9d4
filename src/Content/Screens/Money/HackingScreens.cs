/*
 * Builds the puzzle of hacking a cash machine and the window with its reward. Puzzle puts a clock,
 * a bar for the time left, a row of cells and a heap of symbols on a sheet, and hands them to the
 * view with a Symbol as the template for the items. The controller gets the pictures, the colours
 * of the bar and the sounds. Result stands alone and shares only the style.
 */
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Ui.Choices;
using static Content.Ui.UiKit;

namespace Content.Screens.Money;

/// <summary>The inside of a cash machine: symbols to find, those to pick from, and little time.</summary>
static class HackingScreens
{
    /// <summary>
    /// Width is four cells and the three gaps between them, 368 + 30 = 398. RowWidth is five cells
    /// with four gaps between and one at each end as padding, 460 + 60 = 520.
    /// </summary>
    const float Cell = 92, Gap = 10, Width = 4 * Cell + 3 * Gap, RowWidth = 5 * Cell + 6 * Gap;

    /// <summary>Easy to tell apart at a glance.</summary>
    static readonly string[] symbols =
        ["Star", "Heart", "Energy", "Snow", "Skull", "Music", "Dice", "Flame", "Shield", "Scissors", "Plane", "Gift"];

    public static SceneObject Puzzle()
    {
        var (minutes, seconds, fractions) = (Digits(), Digits(), Digits());
        var lamps = new[] { Lamp(), Lamp() };
        // The lamps at both ends are the same two that the view gets as blinkIndicators.
        var time = Row(lamps[0], minutes, Colon(), seconds, Colon(), fractions, lamps[1]);
        time.Find<HorizontalLayout>()!.alignment = new(0.5f, 0.5f);

        // As long as the bar that holds it and tied to its left end, so when it is made narrower
        // it shrinks to the left and bares the bar behind.
        var left = Piece("Time", new UiRect(), new Image { picture = UiStyle.FillPanel, catchesPointer = false })
            .Sized(RowWidth, 10).At(0, 0.5f);
        var bar = Piece("Bar", new UiRect(), new Image { picture = UiStyle.FillPanel, color = UiStyle.Well })
            .Sized(RowWidth, 10).With(left);

        var row = Piece("BG", new UiRect(), new Image { picture = UiStyle.WellPanel, color = UiStyle.Well },
            new HorizontalLayout { spacing = Gap, padding = Gap, stretches = false, alignment = new(0.5f, 0.5f) })
            .Sized(RowWidth, Cell + 2 * Gap);
        // Four columns and a height of 2 × 92 + 10 = 194 make room for eight symbols; the list to
        // draw from has twelve.
        var heap = Piece("Symbols", new UiRect(),
            new GridLayout { cellSize = new(Cell), columns = 4, spacing = Gap, alignment = new(0.5f, 1) })
            .Sized(Width, 2 * Cell + Gap);
        var cancel = Answer(290011, "Back", key: "Back");

        var sheet = Sheet(RowWidth + 2 * UiStyle.Large,
            Title("").Saying(290005), time, bar, Caption("").Saying(290010), row, heap, cancel);
        // The three indications are set without new: the controller must have made these objects
        // itself, and only their values change here. The pictures keep the order of the symbols.
        return Waiting(Screen("Hacking", Veil(0.75f), sheet.At(0.5f, 0.5f)))
            .With(new HackingScreenView
            {
                itemTemplate = Symbol().Find<HackingItemControl>()!, buttonCancel = cancel.Find<Button>(),
                puzzleList = row.Find<HorizontalLayout>()!, solutionsList = heap.Find<GridLayout>()!,
                blinkIndicators = [.. lamps.Select(lamp => lamp.Find<Image>()!)], progressIndicator = left.Find<Image>()!,
                textMinutes = minutes.Find<Label>()!, textSeconds = seconds.Find<Label>()!,
                textMiliseconds = fractions.Find<Label>()!,
            })
            .With(new HackingScreenViewController
            {
                graphics = [.. symbols.Select(Icon)],
                criticalIndication = { Value = 0.3f, Color = UiStyle.Danger },
                warningIndication = { Value = 0.6f, Color = UiStyle.Primary },
                normalIndication = { Value = 1, Color = UiStyle.Good },
                clickSound = Resources.Load<AudioClip>("Sounds/Interface/Click"), successSound = MoneySounds.Cash,
            })
            .With(new ScreenKeys());
    }

    public static SceneObject Result()
    {
        var (amount, missing) = (Title(""), Caption("").Saying(290015));
        // Serves as the view's buttonClose and answers to Back as well, so leaving by key and by
        // click are the same.
        var take = Answer(290013, "Check", UiStyle.Primary, "Back");
        var watch = Answer(290014, "Play");
        // Holds the button and the note on missing videos, so that adsControl can show or hide
        // both at once, and textAdsUnavailable the note alone.
        var videos = Column(watch, missing);
        amount.Find<Label>()!.color = UiStyle.Primary;
        return Waiting(Screen("Hacked", Veil(), Sheet(460, Text("").Saying(290012), amount, take, videos).At(0.5f, 0.5f)))
            .With(new HackingResultView
            {
                buttonClose = take.Find<Button>(), buttonWatchAd = watch.Find<Button>(), textReward = amount.Find<Label>()!,
                textAdsUnavailable = missing, adsControl = videos,
            })
            .With(new HackingResultViewController()).With(new ScreenKeys { first = take.Find<Button>() });
    }

    /// <summary>
    /// Makes the template for a cell. The button has no picture of its own: its target is the face
    /// on its child, which is therefore made first.
    /// </summary>
    static SceneObject Symbol()
    {
        var face = new Image { picture = UiStyle.ButtonPanel, color = UiStyle.Secondary };
        var image = Picture("Star", Cell * 0.56f);
        image.Name = "Image";
        var button = Piece("Button", new UiRect(),
            new Button { target = face, pictures = UiStyle.ButtonPictures, colors = UiStyle.ButtonColors });
        button.Children.Add([Piece("BG", new UiRect(), face).Filling(), image.At(0.5f, 0.5f)]);
        return Piece("Symbol", new UiRect(), new HackingItemControl()).Sized(Cell, Cell).With(button.Filling());
    }

    static SceneObject Digits()
    {
        // A fixed width for each pair of digits keeps the colons and lamps from shifting as the
        // time runs.
        var digits = Title("").Sized(50, 44);
        digits.Find<Label>()!.alignment = new(0.5f, 0.5f);
        return digits;
    }

    static SceneObject Colon() => Title(":").Sized(10, 44);

    static SceneObject Lamp() =>
        Piece("Lamp", new UiRect(), new Image { picture = UiStyle.TouchPanel, catchesPointer = false }).Sized(18, 18);
}
