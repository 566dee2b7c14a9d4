/*
 * Spends the evening in the casino: the pause menu, the blackjack table, the roulette table and
 * the way out. EveningOutView plays these steps between the arrival inside and the arrival back on
 * the street. The last E therefore has to start the way home, since the base waits for the street
 * scene next.
 */
using App.Core;

namespace Views.Journeys;

/// <summary>Both tables with keys and a hasty mouse, and home with what is left.</summary>
public sealed class CasinoEveningView : EveningOutView
{
    protected override SceneType Behind => SceneType.CasinoMiniGame;

    protected override IReadOnlyList<Step> Evening =>
    [
        Hold(Key.W), Wait(1.5f), Release(Key.W), Picture("hall"),
        Press(Key.Escape), Wait(0.6f), Picture("paused"), Press(Key.Escape), Wait(0.4f),
        GoTo("BlackJackMiniGame"), Picture("at the table"), Press(Key.E), Press(Key.E), Arrive(SceneNames.BlackJackScene), Wait(2),
        Picture("exchange"), Press(Key.Enter), Wait(0.5f), Picture("bought"), Press(Key.Escape), Wait(0.7f), Picture("table"),
        Press(Key.Enter), Wait(0.5f), Picture("deal without a bet"), Press(Key.Escape), Wait(0.5f), Picture("paused table"),
        Press(Key.Escape), Wait(0.5f), Press(Key.E), Arrive(SceneNames.Casino), Picture("back"),
        GoTo("RouletteMiniGame"), Press(Key.E), Arrive(SceneNames.RouletteScene), Wait(1.5f), Picture("roulette"),
        // With an empty purse Enter leads back to the table.
        Press(Key.Enter), Wait(0.7f), Press(Key.E), Arrive(SceneNames.Casino), Picture("back again"),
        GoTo("Game"), Picture("way out"), Press(Key.E),
    ];

    /// <summary>
    /// Looks up the mark when the step runs, not when the list is built, because each return from a
    /// table loads the casino anew.
    /// </summary>
    static Step GoTo(string place) => stage =>
    {
        var spot = World.FindByName("Way to " + place)!.Transform;
        // One metre before the mark, on the side its forward axis points to, so half a turn makes
        // him face it.
        Put(spot.Position + spot.Forward, spot.EulerAngles.Y + 180)(stage);
        Face(spot.EulerAngles.Y + 180)(stage);
    };
}
