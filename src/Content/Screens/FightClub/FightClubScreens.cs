/*
 * Puts together the screens of the fight club: the menu, the cards before a fight, the bracket,
 * the entrance and the pop-ups. Build hangs them under one object, whose BasePanelManager is
 * shared with the transitions manager. Panel gives the four full screens their common fade, and
 * each then gets its view and controller. Leave, GoOn, GlovesTip and Fading also serve the bracket
 * or the pop-ups, so a change to them is seen there too.
 */
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Screens.ShopScreens;
using static Content.Ui.Choices;
using static Content.Ui.UiKit;

namespace Content.Screens.FightClub;

/// <summary>The way through an evening at the ring, from the first choice to the bell.</summary>
static class FightClubScreens
{
    const int TournamentText = 19240, QuickFightText = 19241, BetText = 19242, FightText = 19243, SkipText = 19244, BracketText = 19245,
        GlovesText = 19254;

    /// <summary>
    /// The order counts: it becomes the order of rankSprites, and the first icon is shown until
    /// another is set.
    /// </summary>
    static readonly string[] ranks = ["Hand", "Punch", "Kick", "Shield", "Star", "Flame", "Trophy"];

    /// <summary>All of them, with those who lead from one to the next.</summary>
    public static SceneObject Build()
    {
        // Kept in a variable because the transitions manager must refer to the very instance that
        // is added as a component.
        var panels = new BasePanelManager();
        return new("Fight club")
        {
            Components = { panels, new PrisonFightUITransitionsManager { m_panelManager = panels }, new PrisonFightAdSkipManager() },
            Children = { Menu(), Cards(), Bracket.Build(BracketText, FightText), Entrance(), FightClubPopups.Build() },
        };
    }

    /// <summary>A screen that the panel manager opens.</summary>
    public static SceneObject Panel(string name, params SceneObject[] pieces)
    {
        // The animation does the fading, so the canvas's own is set to zero. Bracket calls this as
        // well, so its panel behaves like the others.
        var panel = Waiting(Screen(name, pieces)).With(Fading());
        panel.Find<Canvas>()!.secondsToFade = 0;
        return panel;
    }

    /// <summary>
    /// A new animation for each caller. It comes in from an alpha of 0 and goes out to 0 in the
    /// same time, but the way out has its own easing.
    /// </summary>
    public static UiPanelAnimation Fading() => new()
    {
        intro = new() { Alpha = 0, Seconds = UiStyle.EaseSeconds },
        outro = new() { Alpha = 0, Seconds = UiStyle.EaseSeconds, Easing = Easing.In },
    };

    /// <summary>
    /// Back works by key as well as by click. The text can be replaced, as Retry does for giving
    /// up.
    /// </summary>
    public static SceneObject Leave(int textID = 31207) => Answer(textID, "Back").Pressed("Back", UiStyle.Primary);

    public static SceneObject GoOn(int textID, string icon) => Answer(textID, icon, UiStyle.Primary);

    /// <summary>Without it a newcomer strikes at raised gloves until he lies there.</summary>
    public static SceneObject GlovesTip() => Caption("").Saying(GlovesText);

    static SceneObject Menu()
    {
        var (tournament, quick, bet) = (Choice(TournamentText, "Trophy"), Choice(QuickFightText, "Punch"), Choice(BetText, "Coin"));
        var leave = Choice(31100, "Back").Keyed("Back");
        // At the left edge by default, and at the middle of the lower edge when upright.
        var ways = Sheet(340, Title("").Saying(31109), Rank(), Column(tournament, quick, bet, leave)).At(0, 0.5f, 72)
            .Upright(static ways => ways.At(0.5f, 0, 0, 40));
        // This is the panel marked as the default one below. The keys begin at the quick fight,
        // though the tournament stands above it.
        var panel = Panel("Ring hall", ways);
        return panel.With(new PrisonFightMainMenuView
            {
                IsDefaultPanel = true, tournamenntButton = tournament.Find<Button>(), quickFightButton = quick.Find<Button>(),
                placeBetButton = bet.Find<Button>(), exitButton = leave.Find<Button>(),
            })
            .With(new PrisonFightMainMenuViewController()).With(new ScreenKeys { first = quick.Find<Button>() });
    }

    static SceneObject Rank()
    {
        // Two labels without words and an icon for the first rank; the snippet gets references to
        // them and fills them in.
        var (sign, rank, wins) = (Picture(ranks[0], 34, UiStyle.Primary), Text(""), Caption(""));
        return Card(Row(sign, Column(rank, wins).Growing())).With(new FightingRankSnippet
        {
            rankText = rank.Find<Label>()!, wins = wins.Find<Label>()!, rankImage = sign.Find<Image>(),
            rankSprites = [.. ranks.Select(Icon)],
        });
    }

    static SceneObject Cards()
    {
        // The teams take -1 for the left side and 1 for the right. Bets also hands back a
        // function, which takes whoever wants to hear of the chosen bet.
        var (left, right, tabs) = (FighterCards.Team(-1), FighterCards.Team(1), FighterCards.Bets(out var chosen));
        var (fight, back) = (GoOn(FightText, "Punch"), Leave());
        // Made before the panel because the bets need its method. The same instance must be added
        // to the panel below, or the bet would reach a controller that isn't on the screen.
        var controller = new PrisonFightPreFightViewController();
        chosen(controller.SetBettedAmount);
        // The teams are in the panel as parents for the fighters. The two cards, blue for the left
        // and red for the right, are handed to the view but not placed among the pieces.
        return Panel("Before the fight", Veil(0.6f), left, right, Floating("VS", 64).Sized(110, 90).At(0.5f, 0.5f, 0, 60)
                    .Upright(static versus => versus.At(0.5f, 0.5f, 0, 72)),
                tabs.At(0.5f, 0, 0, 100), Row(back.Sized(200), fight.Sized(260)).Sized(472, UiStyle.ControlHeight).At(0.5f, 0, 0, 28))
            .NeedsUpright(height: 1230)
            .With(new PrisonFightPreFightView
            {
                LeftFightersParent = left.Transform, RightFightersParent = right.Transform, fightButton = fight.Find<Button>(),
                backButton = back.Find<Button>(), bettingTabs = tabs.Find<TabsParent>()!,
                leftCard = FighterCards.Card(Palette.Blue), rightCard = FighterCards.Card(Palette.Red),
            })
            .With(controller).With(new ScreenKeys { first = fight.Find<Button>() });
    }

    static SceneObject Entrance()
    {
        // Answers to the Accept key by itself, so this panel does without ScreenKeys.
        var skip = Answer(SkipText, "Play").Pressed("Accept", UiStyle.Primary).Sized(190).At(1, 0, -28, 28);
        return Panel("Entrance", skip).With(new PrisonFightEntranceView { skipButton = skip.Find<Button>()! })
            .With(new PrisonFightEntranceViewController());
    }
}
