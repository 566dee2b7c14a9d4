namespace App.AI;

/// <summary>Turns hostile when the hero comes near on foot.</summary>
public sealed class AttackNearbyPlayer : Component
{
    public float MinAttackDistance = 20;
    public float DistanceCheckInterval = 1;
    public bool StopAgroOnDistanceLeave;

    public event Action? OnPlayerGotClose { add { } remove { } } // open
    public event Action? OnPlayerEscape { add { } remove { } } // open

    public bool IsCloseToPlayer { get; set; } // open
}
