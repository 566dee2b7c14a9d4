namespace App.AI;

sealed class MechAIStateIdle(IAIEntity mech, WarMachineStates states) : WarMachineIdle(mech, states);
