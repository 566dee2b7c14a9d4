namespace App.AI;

/// <summary>What every war machine can be doing.</summary>
sealed class WarMachineStates
{
    public required AIState Idle { get; set; }
    public required AIState Approach { get; set; }
    public required AIState Attack { get; set; }
    public required AIState Dead { get; set; }
}
