namespace App.AI;

/// <summary>As every war machine attacks.</summary>
sealed class MechAIStateAttack(IAIEntity mech, WarMachineStates states) : WarMachineAttack(mech, states);
