/*
 * Reopens betting when the table starts, and counts a game as running while the ball spins.
 */
using RouletteGame;

namespace App.Minigames;

/// <summary>Opens the roulette table.</summary>
public sealed class RouletteManager : CasinoMiniGames.CasinoMiniGameManagerBase
{
    public override bool IsPlaying => ResultManager.Instance.spinning;

    protected override void OnStart_Internal() => ResultManager.Instance.Reset();
}
