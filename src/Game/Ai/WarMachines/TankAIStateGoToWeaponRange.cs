namespace App.AI;

/// <summary>As every war machine comes closer.</summary>
sealed class TankAIStateGoToWeaponRange(IAIEntity tank, WarMachineStates states) : WarMachineApproach(tank, states);
