/*
 * Checks at intervals whether the hero is on foot within range, and turns the person hostile when
 * that becomes true. OnFrame only sets IsCloseToPlayer; its setter raises an event on a change,
 * and the handlers subscribed in OnCreated act on it.
 */
namespace App.AI;

/// <summary>Turns hostile when the hero comes near on foot.</summary>
public sealed class AttackNearbyPlayer : Component, IResetable
{
    public float MinAttackDistance = 20;

    /// <summary>Seconds.</summary>
    public float DistanceCheckInterval = 1;

    /// <summary>Forgets it when he leaves.</summary>
    public bool StopAgroOnDistanceLeave;

    readonly DurationTimer distanceCheckTimer = new();
    PlayerModel player = null!;
    AITransitions transitions = null!;

    public event Action? OnPlayerGotClose;
    public event Action? OnPlayerEscape;

    public bool IsCloseToPlayer
    {
        get;
        set
        {
            // The event goes out before the field is written, so a handler that reads the property
            // still sees the old value.
            if (field != value)
                (value ? OnPlayerGotClose : OnPlayerEscape)?.Invoke();
            field = value;
        }
    }

    protected override void OnCreated()
    {
        player = ServiceLocator.GetPlayerModel();
        transitions = this.GetComponentSafe<AITransitions>()!;
        OnPlayerGotClose += StartAggression;
        OnPlayerEscape += EndAggression;
        distanceCheckTimer.Run(DistanceCheckInterval);
    }

    protected override void OnFrame()
    {
        if (!distanceCheckTimer.Done())
            return;
        distanceCheckTimer.Run(DistanceCheckInterval);
        // A hero in a vehicle counts as gone: getting into a car 5 metres away raises
        // OnPlayerEscape at the next check.
        IsCloseToPlayer = player.Transform.Exists() && player.PlayerMonitor.OrNull()?.IsSittingInAnyVehicle() != true
            && Vector3.Distance(player.Transform.Position, Transform.Position) < MinAttackDistance;
    }

    /// <summary>Whoever is near a new life is noticed anew.</summary>
    public void ResetStates() => IsCloseToPlayer = false;

    void StartAggression() => transitions.TurnHostile();

    void EndAggression()
    {
        // ResetStates also leads here if the hero was close.
        if (StopAgroOnDistanceLeave)
            transitions.AggressionTracker.ClearAggresion();
    }
}
