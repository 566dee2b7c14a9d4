namespace App.AI;

sealed class MechAIStateAttack(IAIEntity mech, WarMachineStates states) : WarMachineAttack(mech, states);
