namespace App.AI;

/// <summary>As every war machine comes closer.</summary>
sealed class MechAIStateGoToWeaponRange(IAIEntity mech, WarMachineStates states) : WarMachineApproach(mech, states);
