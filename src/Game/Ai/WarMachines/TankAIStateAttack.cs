namespace App.AI;

sealed class TankAIStateAttack(IAIEntity tank, WarMachineStates states) : WarMachineAttack(tank, states);
