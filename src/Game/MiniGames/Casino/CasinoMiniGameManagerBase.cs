/*
 * Takes the player from a casino table back through the exit zone when the exit message arrives,
 * and mirrors in a flag whether the currency exchange view is open. The first frame fetches the
 * zone manager, subscribes to both messages and then runs the start hook. Tables adapt this by
 * overriding the hooks and the exit getters, while BetSpace reads the flag to ignore the pointer
 * during an exchange.
 */
using App.CurrencyExchange.DataContexts;

namespace App.Minigames.CasinoMiniGames;

/// <summary>Leads the player from his table back into the hall, and knows whether he is changing money meanwhile.</summary>
public abstract class CasinoMiniGameManagerBase : Component
{
    public SceneType exitToSceneType = SceneType.CasinoMiniGame;
    public TeleportSpawnPointType exitToTeleportSpawnPointType = TeleportSpawnPointType.RouletteSpawnPoint;

    MiniGameTriggerZoneManager exitTriggerZoneManager = null!;

    public bool IsCurrencyExchangeViewActive { get; private set; }

    /// <summary>Whoever left now would leave his stake behind.</summary>
    public abstract bool IsPlaying { get; }

    /// <summary>
    /// Without a matching zone nothing happens, and the scene loader is not even looked up.
    /// </summary>
    public void Exit(object? sender, object? data) => exitTriggerZoneManager
        .GetZone(GetExitSceneType(), GetExitTeleportSpawnPointType(), isTo: true).OrNull()
        ?.Enter(ServiceLocator.Get<SceneLoadManager>(showError: true)!);

    public void OnCurrencyExchangeChangeActiveState(object? sender, object? data)
    {
        // Reset before the check, so that a message with null or other data counts as closed and
        // skips the hook.
        IsCurrencyExchangeViewActive = false;
        if (data is not CurrencyExchangeStateDataContext state)
            return;
        IsCurrencyExchangeViewActive = state.IsActive;
        OnCurrencyExchangeChangeActiveState_Internal(state);
    }

    protected override void OnFirstFrame()
    {
        exitTriggerZoneManager = ServiceLocator.Get<MiniGameTriggerZoneManager>(showError: true)!;
        ServiceLocator.SubscribeMessage(MessageID.CasinoMiniGames.Exit, this, Exit);
        ServiceLocator.SubscribeMessage(
            MessageID.CurrencyExchange.CurrencyExchangeChangeActiveState, this, OnCurrencyExchangeChangeActiveState);
        // Comes last, so that an override finds the zone manager set.
        OnStart_Internal();
    }

    protected virtual void OnStart_Internal() { }

    protected virtual void OnCurrencyExchangeChangeActiveState_Internal(CurrencyExchangeStateDataContext state) { }

    protected virtual SceneType GetExitSceneType() => exitToSceneType;

    protected virtual TeleportSpawnPointType GetExitTeleportSpawnPointType() => exitToTeleportSpawnPointType;
}
