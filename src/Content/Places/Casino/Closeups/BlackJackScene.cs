/*
 * Assembles the playable blackjack scene: the rules, the table with its people, chips and cards,
 * the screen buttons, and the hall behind. Game creates the rule objects first and links them to
 * each other, then lets Pocket, Hand and Bets make the visible things and store them in those same
 * objects. Labels on the table are all gathered under one object, Words. Table parts are given in
 * metres at life size and enlarged together at the end; the buttons stay outside of that.
 */
using App.Minigames.CasinoMiniGames;
using App.Minigames.CasinoMiniGames.BlackJackMiniGame;
using BlackJackMiniGame;
using Content.Bystanders;
using Content.Journeys;
using Content.Places.Casino.Company;
using Content.Places.Casino.Gaming;
using Content.Places.Casino.Rooms;
using static Content.Places.Casino.Closeups.Closeup;
using static Content.Things.Placing;
using static Content.Ui.UiKit;

namespace Content.Places.Casino.Closeups;

/// <summary>The blackjack table from the player's stool.</summary>
static class BlackJackScene
{
    /// <summary>
    /// At life size, like every position below; Enlarged multiplies them by ten.
    /// </summary>
    const float Cloth = BlackJackTable.Height;
    const int BetHintText = 11117;

    [Scene(SceneNames.BlackJackScene, index: 6)]
    static IReadOnlyList<Func<SceneObject>> BlackJack() =>
    [
        Candlelight.Build, () => Backdrop(Shell.Build()), () => Backdrop(Bar.Build()), Game, Eyes, HallSounds.Behind,
        .. Visit.Looking(SceneType.BlackJackMiniGame),
    ];

    /// <summary>
    /// Moves and turns a part of the hall so that the first blackjack table's place falls on the
    /// origin, where Game builds its own table. Both parts must use the same place and yaw to fit
    /// together.
    /// </summary>
    static SceneObject Backdrop(SceneObject part) => Around(part, Tables.FirstBlackJack, Tables.BlackJackYaw);

    /// <summary>
    /// Cameras scales the position itself, so this must not go through Enlarged as well.
    /// </summary>
    static SceneObject Eyes() => Cameras(("Eye", new(0, 1.62f, -1.18f), 24.5f, 54));

    /// <summary>
    /// The order matters: the rule objects must exist before the helpers write into them, and the
    /// helpers need Words to hang their labels on.
    /// </summary>
    static SceneObject Game()
    {
        var (player, dealer, states) = (new QvPlayer(), new QvDealer { cardXShift = -1.25f, cardZShift = 0 }, new QvUIStates());
        var words = new SceneObject("Words");
        // The materials keep the order of Chips.Looks, on which Pocket relies too.
        var bets = new QvChipManager { player = player, chipMaterials = [.. Chips.Looks] };
        (states.player, player.uiStates, player.chipManager) = (player, states, bets);
        (player.standardHand, player.splitHand) = (new() { cardXShift = -0.45f }, new() { cardXShift = -0.45f });
        var game = new QvBlackjackGame { player = player, dealer = dealer, uiStates = states, chipManager = bets, deckCount = 8 };
        // These marks serve twice: as children of the table, which gives them their place and
        // scale, and as the points that QvTableResetManager is given below.
        var (tray, own, discards) = (Mark("chipTray", 0, Cloth, 0.3f), Mark("playerChips", 0.1f, Cloth, -0.64f),
            Mark("discardPile", -0.87f, Cloth + 0.03f, 0.3f));
        var chips = Pocket(bets, states, words);
        var host = Parties.Dealer(1).Doing(Duties.DealOnDemand);
        // The dealer's rules hold the animator of the figure at the table, so the figure has to be
        // built first.
        dealer.person = host.Find<Animator>()!;

        // Everything that lies or stands at the table belongs in here, or it would stay at a tenth
        // of the size.
        var table = Enlarged(new("Table")
        {
            Children =
            {
                BlackJackTable.Build(), tray, own, discards, host, Others(), chips, words,
                new SceneObject("Player")
                {
                    Components = { player, new AudioSource { clip = Resources.Load<AudioClip>("Places/Casino/Win") } },
                    Children = { Hand(player.standardHand, -0.02f, -0.22f, words), Hand(player.splitHand, -0.46f, -0.22f, words) },
                },
                Hand(dealer, -0.07f, 0.1f, words), Bets(player, bets, words),
            },
        });
        // Fills the remaining fields of states and attaches it to the screen, so states must not
        // be added to another object.
        var buttons = BlackJackButtons.Build(states, game, bets);
        return new("Blackjack")
        {
            Components =
            {
                new MiniGameService
                {
                    miniGameConfig = new() { currencyType = CurrencyType.BlackJackMoney, sceneType = SceneType.BlackJackMiniGame },
                },
                new CurrencyMoneyGameProvider(),
                new BlackJackManager
                {
                    exitToTeleportSpawnPointType = TeleportSpawnPointType.BlackJackSpawnPoint, worldCanvas = words, overlayCanvas = buttons,
                },
                new CardDeck(), game,
                new AudioSource { clip = Resources.Load<AudioClip>("Places/Casino/Collect") },
                new QvTableResetManager { chipTray = tray, playerChips = own, discardPile = discards, chipManager = bets, DELAY = 1 },
            },
            Children = { table, buttons },
        };
    }

    /// <summary>The chips that the player taps.</summary>
    static SceneObject Pocket(QvChipManager bets, QvUIStates states, SceneObject words)
    {
        // The row is centred: with six chips and a step of 0.075, x runs from -0.1875 to 0.1875.
        var row = ChipRow(0.075f).At(0, Cloth + 0.002f, -0.57f);
        // The value is looked up by the chip's name, which ChipRow takes from its kind.
        foreach (var chip in row.Children)
            chip.AddAll(new QvChipOnClick { chipManager = bets, chipValue = Chips.ValueOf(chip.Name) },
                new AudioSource { clip = Resources.Load<AudioClip>("Places/Casino/Chip") });
        // Needs the loop above to have run, for it finds the component added there. The places
        // follow Chips.Looks, so a new order there would give the wrong chips to the fields below.
        QvChipOnClick Chip(int place) => row.Children[place].Find<QvChipOnClick>()!;
        states.chipToggle = new()
        {
            blueChip = Chip(0), greenChip = Chip(1), orangeChip = Chip(2), redChip = Chip(3), blueSkyChip = Chip(4), pinkChip = Chip(5),
        };
        // One plate goes to both the states and Words. Since Words is not moved, the position is
        // that on the table, not one within the row.
        words.Children.Add(states.betHint = TableWords.Plate(300, 40, 26, Palette.Yellow).Saying(BetHintText)
            .Standing(0, Cloth + 0.03f, -0.5f));
        return row.With(states.chipToggle);
    }

    /// <summary>The first card lies where the hand is, the score before it.</summary>
    static SceneObject Hand(QvHand hand, float x, float z, SceneObject words)
    {
        // The rules get this mark as the start of the hand; it is a child of the hand and so moves
        // with it.
        hand.startCard = Mark("startCard", 0, 0, 0);
        // The plate hangs under Words rather than under the hand, so it repeats x and z. Whoever
        // moves a hand by these arguments moves its plates too.
        hand.scorePanel = TableWords.Plate(54, 40, 26, Color.White).Standing(x - 0.105f, Cloth + 0.03f, z);
        hand.scoreOutput = hand.scorePanel.Words();
        words.Children.Add(hand.scorePanel);
        // Only a QvPlayerHand has an outcome and a split arrow; other hands keep just the score.
        if (hand is QvPlayerHand own)
        {
            own.outcomePanel = TableWords.Plate(260, 46, 30, Palette.Yellow).Standing(x + 0.05f, Cloth + 0.1f, z + 0.02f);
            own.outcomeText = own.outcomePanel.Words();
            // Stands 0.06 above the score plate, at the same x and z, and so points down at it.
            own.splitArrow = TableWords.Number(40).Standing(x - 0.105f, Cloth + 0.09f, z);
            own.splitArrow.Words().text = "▼";
            words.Children.Add([own.outcomePanel, own.splitArrow]);
        }
        return new SceneObject("Hand") { Components = { hand }, Children = { hand.startCard } }.At(x, Cloth + 0.002f, z);
    }

    static SceneObject Bets(QvPlayer player, QvChipManager manager, SceneObject words)
    {
        // The middle of the betting box, counted from the dealer's side as on the cloth, so that
        // the stacks follow if the drawing changes.
        const float Z = BlackJackCloth.DealerSide - BlackJackCloth.BoxDistance;
        var bets = new SceneObject("Bets") { Components = { manager } }.At(0, Cloth, Z);
        // The split bet lies 0.17 to the left of the first one, and each doubled bet 0.06 further
        // out from its own: 0.06 on the right, -0.23 on the left.
        Stack(0);
        Stack(0.06f, isDouble: true);
        Stack(-0.17f, isSplit: true);
        Stack(-0.23f, isDouble: true, isSplit: true);
        // The sums stand beyond the outermost stacks, at 0.06 and -0.23, so that no chips cover
        // them.
        var (total, split) = (TableWords.Number(28).Standing(0.115f, Cloth + 0.02f, Z),
            TableWords.Number(28).Standing(-0.32f, Cloth + 0.02f, Z));
        // The component goes on the object that holds the text itself, not on its parent.
        total.Words().Object.Components.Add(new QvTotalBetText { player = player });
        split.Words().Object.Components.Add(new QvSplitBetText { player = player });
        words.Children.Add([total, split]);
        return bets;

        void Stack(float x, bool isDouble = false, bool isSplit = false)
        {
            var chip = new SceneObject("starterChip") { Components = { new MeshRenderer { mesh = Chips.Disc } } }.At(x, 0, 0);
            bets.Children.Add(chip);
            // All stacks are components of the one Bets object, beside their manager; the two
            // flags tell them apart, and each has its own starter chip.
            bets.Components.Add(
                new QvChipStack { player = player, starterChip = chip, IsDoubleDownStack = isDouble, isSplitBetStack = isSplit });
        }
    }

    /// <summary>
    /// Places -2 and 2 are named for the stakes, the hands and the players alike, so all three have
    /// to change together.
    /// </summary>
    static SceneObject Others() => new("Other players")
    {
        Components = { OpenGame.Stakes(4, -2, 2), OpenGame.Hands(9, -2, 2) },
        Children = { Parties.CardPlayer(-2, look: 1), Parties.CardPlayer(2, look: 5) },
    };
}
