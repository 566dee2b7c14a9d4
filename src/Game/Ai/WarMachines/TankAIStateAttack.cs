namespace App.AI;

/// <summary>As every war machine attacks.</summary>
sealed class TankAIStateAttack(IAIEntity tank, WarMachineStates states) : WarMachineAttack(tank, states);
