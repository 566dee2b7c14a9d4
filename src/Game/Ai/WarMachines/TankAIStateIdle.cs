namespace App.AI;

/// <summary>As every war machine waits.</summary>
sealed class TankAIStateIdle(IAIEntity tank, WarMachineStates states) : WarMachineIdle(tank, states);
