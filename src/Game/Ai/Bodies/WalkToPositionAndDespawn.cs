namespace App.AI;

/// <summary>Leads a person somewhere and takes him out of the world there.</summary>
public sealed class WalkToPositionAndDespawn : Component
{
    public void Init(NavmeshWalker walker, FreeWalkAIModule freeWalk, Transform passengerGoTo, bool runToPosition,
        HumanSpawner spawner, CarDriver passenger, bool despawnPassenger) { } // open
}
