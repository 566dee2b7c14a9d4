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
    const float CellWidth = 250, CellHeight = 54, Height = 500;

    public static SceneObject Build(int titleText, int startText)
    {
        var (start, back, columns) = (GoOn(startText, "Punch"), Leave(), new SceneObject[Rounds]);
        for (var round = 0; round < Rounds; round++)
            columns[round] = Round(8 >> round).At(0.5f, 0.5f, (round - (Rounds - 1) / 2f) * (CellWidth + 62), 12);
        var board = Piece("Board", new UiRect(), new TournamentLeaderboard()).Filling();
        board.Children.Add(columns);
        return Panel("Tournament", Veil(0.86f), Floating("", UiStyle.TitleSize).Saying(titleText).Sized(600, 44).At(0.5f, 1, 0, -16), board,
                Row(back.Sized(200), start.Sized(260)).Sized(472, UiStyle.ControlHeight).At(0.5f, 0, 0, 22))
            .With(new PrisonFightTournamentView { startButton = start.Find<Button>(), exitButton = back.Find<Button>() })
            .With(new PrisonFightTournamentViewController()).With(new ScreenKeys { first = start.Find<Button>() });
    }

    static SceneObject Round(int bouts)
    {
        var column = Piece("Round", new UiRect(), new LeaderboardColumn()).Sized(CellWidth, Height);
        for (var bout = 0; bout < bouts; bout++)
            column.Children.Add(Cell().At(0.5f, 1, 0, CellHeight / 2 - Height * (bout + 0.5f) / bouts));
        return column;
    }

    static SceneObject Cell()
    {
        var glow = Piece("Glow", new UiRect(), new Image { picture = UiStyle.CardPanel, color = UiStyle.Primary, catchesPointer = false },
            new SinusAlpha()).Filling(-4);
        var (first, second) = (Name(out var firstCross), Name(out var secondCross));
        var face = Piece("Names", new UiRect(),
            new Image { picture = UiStyle.CardPanel, color = UiStyle.Secondary, catchesPointer = false })
            .Filling();
        face.Children.Add([first.Filling(new(12, CellHeight / 2, 12, 2)), second.Filling(new(12, 2, 12, CellHeight / 2))]);
        return Piece("Bout", new UiRect(), new BaseLeaderboardItem
        {
            Fighter1Name = first.Find<Label>()!, Fighter2Name = second.Find<Label>()!, GlowingEffect = glow, CrossA = firstCross,
            CrossB = secondCross,
        }).Sized(CellWidth, CellHeight).With(glow).With(face);
    }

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
