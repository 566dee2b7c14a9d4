namespace App.AI;

sealed class MechAIStateDead(IAIEntity mech, WarMachineStates states) : WarMachineDead(mech, states);
