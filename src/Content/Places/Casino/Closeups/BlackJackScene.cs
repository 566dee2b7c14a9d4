using Content.Journeys;
using Content.Places.Casino.Company;
using Content.Places.Casino.Gaming;
using Content.Places.Casino.Rooms;
using static Content.Places.Casino.Closeups.Closeup;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.Casino.Closeups;

/// <summary>
/// The blackjack table from the player's stool. Each hand has a "startCard" where its first card comes to lie, each place for
/// chips a "starterChip".
/// </summary>
static class BlackJackScene
{
    const float Cloth = BlackJackTable.Height;

    [Scene(SceneNames.BlackJackScene, 6)]
    static IReadOnlyList<Func<SceneObject>> BlackJack() =>
    [
        Candlelight.Build, () => Backdrop(Shell.Build()), () => Backdrop(Bar.Build()), Table, Eyes, HallSounds.Behind,
        .. Visit.Looking(SceneType.BlackJackMiniGame),
    ];

    static SceneObject Backdrop(SceneObject part) => Around(part, Tables.FirstBlackJack, Tables.BlackJackYaw);

    static SceneObject Eyes() => Cameras(("Eye", new(0, 1.64f, -1.26f), 25, 55));

    static SceneObject Table() => Enlarged(new("Table")
    {
        Children =
        {
            BlackJackTable.Build(), Player(), Dealer(), Bets(), ChipRow(0.075f).At(0, Cloth + 0.002f, -0.57f),
            Mark("chipTray", 0, Cloth, 0.3f), Mark("playerChips", 0.1f, Cloth, -0.64f),
            Mark("discardPile", -0.87f, Cloth + 0.03f, 0.3f),
            Parties.Dealer(1), Others(),
        },
    });

    static SceneObject Player() => new("Player")
    {
        Children =
        {
            Hand("Standard hand", 0.03f, -0.24f, Cards.Card(Cards.Suit.Spades, 0)), Hand("Split hand", -0.32f, -0.24f, null),
        },
    };

    static SceneObject Dealer() => Hand("Dealer", -0.06f, 0.12f, Cards.Card(Cards.Suit.Hearts, 11));

    static SceneObject Hand(string name, float x, float z, Mesh? card)
    {
        var start = Mark("startCard", 0, 0, 0);
        if (card is not null)
            start.Components.Add(new MeshRenderer { mesh = card, material = Cards.Material, castsShadow = false });
        return new SceneObject(name) { Children = { start } }.At(x, Cloth + 0.002f, z);
    }

    static SceneObject Bets() => new SceneObject("Bets")
    {
        Children =
        {
            Stack("Bet", 0, 4), Stack("Doubled bet", 0.06f, 0), Stack("Split bet", -0.17f, 0),
            Stack("Doubled split bet", -0.23f, 0),
        },
    }.At(0, Cloth, BlackJackCloth.DealerSide - BlackJackCloth.BoxDistance);

    static SceneObject Stack(string name, float x, int shown)
    {
        var chip = Chips.Chip(Chips.All[3].Color);
        var starter = Mark("starterChip", 0, 0, 0);
        if (shown > 0)
            starter.Components.Add(new MeshRenderer { mesh = chip.Row(shown, 0, Chips.Height), material = Decor.Polish });
        return new SceneObject(name) { Children = { starter } }.At(x, 0, 0);
    }

    static SceneObject Others() => new("Other players")
    {
        Components = { OpenGame.Stakes(4, -2, 2), OpenGame.Hands(9, -2, 2) },
        Children = { Parties.CardPlayer(-2, look: 1), Parties.CardPlayer(2, look: 5) },
    };
}
