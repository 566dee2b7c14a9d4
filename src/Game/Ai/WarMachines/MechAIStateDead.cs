namespace App.AI;

/// <summary>As every war machine lies there.</summary>
sealed class MechAIStateDead(IAIEntity mech, WarMachineStates states) : WarMachineDead(mech, states);
