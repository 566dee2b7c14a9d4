namespace App.AI;

sealed class MechAIStateGoToWeaponRange(IAIEntity mech, WarMachineStates states) : WarMachineApproach(mech, states);
