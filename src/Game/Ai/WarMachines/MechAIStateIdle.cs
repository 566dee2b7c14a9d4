namespace App.AI;

/// <summary>As every war machine waits.</summary>
sealed class MechAIStateIdle(IAIEntity mech, WarMachineStates states) : WarMachineIdle(mech, states);
