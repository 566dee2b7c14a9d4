namespace App.AI;

sealed class TankAIStateGoToWeaponRange(IAIEntity tank, WarMachineStates states) : WarMachineApproach(tank, states);
