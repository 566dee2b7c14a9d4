namespace App.AI;

sealed class TankAIStateDead(IAIEntity tank, WarMachineStates states) : WarMachineDead(tank, states);
