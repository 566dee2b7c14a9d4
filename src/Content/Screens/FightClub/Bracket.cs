/*
 * Draws the tournament as a tree of bouts, with eight in the first column and one in the last.
 * Build makes a column per round and puts them on a board between the title and the buttons; Round
 * places the cells and, through Ways, the lines that lead to the next column. Cells and lines use
 * the same formula for a bout's middle, so they meet only as long as both are changed together.
 * Cell prepares the names, the crosses and the glow that a BaseLeaderboardItem refers to.
 */
using App.GUI.Effects;
using Content.Ui;
using static Content.Screens.FightClub.FightClubScreens;
using static Content.Screens.SceneScreens;
using static Content.Ui.UiKit;

namespace Content.Screens.FightClub;

/// <summary>Four columns, from sixteen fighters to two.</summary>
static class Bracket
{
    const int Rounds = 4;
    /// <summary>
    /// Eight bouts share 500 in the first column, 62.5 for each, so cells of 54 leave 8.5 between
    /// them. A higher cell or a lower column soon makes them overlap.
    /// </summary>
    const float CellHeight = 54, Height = 500;

    /// <summary>Between two columns, in parts of a column.</summary>
    const float Gap = 0.2f;

    public static SceneObject Build(int titleText, int startText)
    {
        var (start, back, columns) = (GoOn(startText, "Punch"), Leave(), new SceneObject[Rounds]);
        // The columns are added from the first round to the last, so their order on the board is
        // that of the rounds.
        for (var round = 0; round < Rounds; round++)
            columns[round] = Round(round);
        var board = Piece("Board", new UiRect(), new TournamentLeaderboard()).Filling(new(16, 0));
        board.Children.Add(columns);
        return Panel("Tournament", Veil(0.86f), Floating("", UiStyle.TitleSize).Saying(titleText).Sized(600, 44).At(0.5f, 1, 0, -16), board,
                Centred(GlovesTip()).Sized(690, 40).At(0.5f, 0, 0, 78),
                Row(back.Sized(200), start.Sized(260)).Sized(472, UiStyle.ControlHeight).At(0.5f, 0, 0, 22))
            .With(new PrisonFightTournamentView { startButton = start.Find<Button>(), exitButton = back.Find<Button>() })
            .With(new PrisonFightTournamentViewController()).With(new ScreenKeys { first = start.Find<Button>() });
    }

    static SceneObject Round(int round)
    {
        // Half the gap is taken off at either side of a quarter of the board. Round 0 reaches from
        // 0.025 to 0.225 and round 1 from 0.275 to 0.475, with 0.05 between them for the lines.
        var column = Piece("Round", new UiRect
        {
            anchorMin = new((round + Gap / 2) / Rounds, 0.5f), anchorMax = new((round + 1 - Gap / 2) / Rounds, 0.5f),
            sizeDelta = new(0, Height), anchoredPosition = new(0, 12),
        }, new LeaderboardColumn());
        // Halves with each round: 8, 4, 2, 1.
        var bouts = 8 >> round;
        // Takes the bouts in pairs: 0 and 1, 2 and 3, and so on. In the last round there is one
        // bout, so the condition fails at once and no line leaves the column.
        for (var bout = 0; bout + 1 < bouts; bout += 2)
            column.Children.Add(Ways(Height * (bout + 0.5f) / bouts, Height * (bout + 1.5f) / bouts));
        // Added after the lines. The delay grows by 0.12 seconds a round, so the columns appear
        // one after the other, the last at 0.36.
        for (var bout = 0; bout < bouts; bout++)
            column.Children.Add(Cell(new UiRect
            {
                anchorMin = new(0, 1), anchorMax = Vector2.One, sizeDelta = new(0, CellHeight),
                anchoredPosition = new(0, -Height * (bout + 0.5f) / bouts),
            }, round == Rounds - 1 ? "Trophy" : "Punch")
                .With(new UiPanelAnimation { intro = new() { Alpha = 0, Seconds = 0.25f, Delay = 0.12f * round } }));
        return column;
    }

    /// <summary>From two bouts to the next one, in which their winners meet.</summary>
    /// <param name="first">Of the bouts' middles, below the column's upper edge.</param>
    static SceneObject[] Ways(float first, float second)
    {
        // In parts of this column's own width, which is 0.8 of its share of the board. The gap of
        // 0.2 is thus 0.25 of it: the next column begins at 1.25, and the lines fork halfway, at
        // 1.125.
        const float Next = 1 + Gap / (1 - Gap), Fork = (1 + Next) / 2, Thickness = 3;
        // For the first pair of round 0 the middles are 31.25 and 93.75. The line onward lies at
        // 62.5, just where round 1 has the middle of its first cell. The upright piece is longer
        // by one thickness, so that the corners are filled.
        return [Line(1, Fork, first), Line(1, Fork, second), Line(Fork, Next, (first + second) / 2),
            Piece("Fork", new UiRect
            {
                anchorMin = new(Fork, 1), anchorMax = new(Fork, 1), sizeDelta = new(Thickness, second - first + Thickness),
                anchoredPosition = new(0, -(first + second) / 2),
            }, Stroke())];

        static SceneObject Line(float from, float to, float below) => Piece("Way", new UiRect
        {
            anchorMin = new(from, 1), anchorMax = new(to, 1), sizeDelta = new(0, Thickness), anchoredPosition = new(0, -below),
        }, Stroke());

        static Image Stroke() => new() { color = UiStyle.FaintText with { A = 0.45f }, catchesPointer = false };
    }

    /// <param name="prize">Shown until it is known who meets here.</param>
    static SceneObject Cell(UiRect place, string prize)
    {
        var glow = Piece("Glow", new UiRect(), new Image { picture = UiStyle.CardPanel, color = UiStyle.Primary, catchesPointer = false },
            new SinusAlpha()).Filling(-4);
        // Each name comes with its own cross, so that either fighter can be struck out alone.
        var (first, second) = (Name(out var firstCross), Name(out var secondCross));
        var face = Piece("Names", new UiRect(),
            new Image { picture = UiStyle.CardPanel, color = UiStyle.Secondary, catchesPointer = false })
            .Filling();
        // The cell of 54 is divided at 27. Each name keeps 2 from the edge and so has a height of
        // 25, the first above the second.
        face.Children.Add([first.Filling(new(12, CellHeight / 2, 12, 2)), second.Filling(new(12, 2, 12, CellHeight / 2))]);
        var open = Piece("Open", new UiRect(),
            new Image { picture = UiStyle.CardPanel, color = UiStyle.Secondary with { A = 0.45f }, catchesPointer = false }).Filling();
        open.Children.Add(Picture(prize, 30, prize == "Trophy" ? UiStyle.Primary : UiStyle.FaintText with { A = 0.5f }).At(0.5f, 0.5f));
        // The order matters: the glow reaches 4 beyond the cell and lies at the back, then comes
        // the open cell with its prize, and the names on top.
        return Piece("Bout", place, new BaseLeaderboardItem
        {
            Names = face, Open = open,
            Fighter1Name = first.Find<Label>()!, Fighter2Name = second.Find<Label>()!, GlowingEffect = glow, CrossA = firstCross,
            CrossB = secondCross,
        }).With(glow).With(open).With(face);
    }

    /// <summary>
    /// The cross is a child of the name, so it is as wide as the name's place and goes where the
    /// name goes. Wrapping is off because a second line wouldn't fit in half a cell.
    /// </summary>
    static SceneObject Name(out SceneObject cross)
    {
        var name = Text("");
        (name.Find<Label>()!.wraps, name.Find<Label>()!.overflow) = (false, TextOverflow.Shrink);
        cross = Piece("Out", new UiRect { anchorMin = new(0, 0.5f), anchorMax = new(1, 0.5f), sizeDelta = new(0, 3) },
            new Image { color = UiStyle.Danger, catchesPointer = false });
        name.Children.Add(cross);
        return name;
    }
}
