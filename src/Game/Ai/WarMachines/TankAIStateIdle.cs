namespace App.AI;

sealed class TankAIStateIdle(IAIEntity tank, WarMachineStates states) : WarMachineIdle(tank, states);
