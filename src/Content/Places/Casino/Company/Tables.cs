/*
 * Places two tables of each game in the hall, rows 0 and 1 at bays 1 and 2, with their players,
 * chips and cards. Build puts the game manager on the root and a doorway into each game near the
 * first table of its kind. Each table is made in its own space and only then moved and turned, so
 * what lies on it follows along.
 */
using App.Minigames.CasinoMiniGames;
using Content.Doors;
using Content.Places.Casino.Gaming;
using Content.Places.Casino.Rooms;
using Content.Things;
using static Content.Things.Placing;

namespace Content.Places.Casino.Company;

/// <summary>Roulette on the left of the way, blackjack on the right. The players have the way in their backs.</summary>
static class Tables
{
    const float X = 6.1f;

    public const float RouletteYaw = -90, BlackJackYaw = 90;

    public static readonly Vector3 FirstRoulette = new(-X, 0, SlotHall.Bay(1)), FirstBlackJack = new(X, 0, SlotHall.Bay(1));

    public static SceneObject Build()
    {
        var tables = new SceneObject("Tables")
        {
            Components = { new CasinoManager() },
            Children =
            {
                Doorways.Into(SceneType.RouletteMiniGame).At(1.5f - X, 0, FirstRoulette.Z, yaw: 90),
                Doorways.Into(SceneType.BlackJackMiniGame).At(X - 1.9f, 0, FirstBlackJack.Z, yaw: -90),
            },
        };
        for (var row = 0; row < 2; row++)
        {
            var z = SlotHall.Bay(row + 1);
            tables.Children.Add(Roulette(row).At(-X, 0, z, RouletteYaw));
            tables.Children.Add(BlackJack(row).At(X, 0, z, BlackJackYaw));
        }
        return tables;
    }

    static SceneObject Roulette(int row) => new("Roulette")
    {
        Components = { Decor.Polished(Chips.Piles(row + 1, 34, 1.5f, 0.56f).Moved(0.45f, RouletteTable.Height, 0.02f),
            castsShadow: false) },
        Children = { RouletteTable.Build(), RunningBall(), Parties.AtRoulette(row) },
    };

    /// <summary>
    /// The ball sits off the middle of a turning parent, which carries it round the wheel; at 160
    /// degrees a second a lap takes 2.25 s.
    /// </summary>
    static SceneObject RunningBall() => new SceneObject("Running ball")
    {
        Components = { new Turntable { degreesPerSecond = -160 } },
        Children = { RouletteWheel.Ball().At(RouletteWheel.TrackRadius, RouletteWheel.TrackHeight, 0) },
    }.At(RouletteTable.WheelX, RouletteTable.Height + 0.005f, RouletteTable.WheelZ);

    /// <summary>
    /// Place 0 is left out, being the player's. Stakes adds the place to its seed, so the first
    /// table uses 0, 1, 3 and 4, the second 5, 6, 8 and 9, and no two heaps share one.
    /// </summary>
    static SceneObject BlackJack(int row) => new("Blackjack")
    {
        Components = { OpenGame.Stakes(row * 5 + 2, -2, -1, 1, 2), OpenGame.Hands(row, -2, -1, 1, 2) },
        Children = { BlackJackTable.Build(), Parties.AtBlackJack(row) },
    };
}
