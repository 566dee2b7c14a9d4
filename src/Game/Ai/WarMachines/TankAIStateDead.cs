namespace App.AI;

/// <summary>As every war machine lies there.</summary>
sealed class TankAIStateDead(IAIEntity tank, WarMachineStates states) : WarMachineDead(tank, states);
