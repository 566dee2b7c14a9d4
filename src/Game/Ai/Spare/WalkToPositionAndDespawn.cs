/*
 * Sends somebody to a place on foot and clears up on arrival. Init only stores who walks, where to
 * and how, and until it has run OnFrame returns at once. After that OnFrame gives the walker his
 * order, measures the distance, and near the goal hands the passenger to the spawner, if asked,
 * before it removes itself.
 */
namespace App.AI;

/// <summary>Leads a person somewhere and takes him out of the world there.</summary>
public sealed class WalkToPositionAndDespawn : Component
{
    /// <summary>Metres.</summary>
    const float ArrivedDistance = 3;

    NavmeshWalker? walker;
    FreeWalkAIModule? freeWalk;
    Transform? passengerGoTo;
    HumanSpawner? spawner;
    CarDriver? passenger;
    bool runToPosition, despawnPassenger;

    public void Init(NavmeshWalker walker, FreeWalkAIModule freeWalk, Transform passengerGoTo, bool runToPosition,
        HumanSpawner spawner, CarDriver passenger, bool despawnPassenger)
    {
        (this.walker, this.freeWalk, this.passengerGoTo, this.runToPosition) = (walker, freeWalk, passengerGoTo, runToPosition);
        (this.spawner, this.passenger, this.despawnPassenger) = (spawner, passenger, despawnPassenger);
    }

    protected override void OnFrame()
    {
        if (!freeWalk.Exists() || !walker.Exists() || !passengerGoTo.Exists())
            return;
        // The order goes out only while the walker has some other target, so one that was
        // redirected meanwhile is sent back here.
        if (walker.TargetTransform != passengerGoTo)
        {
            freeWalk.Enabled = false;
            walker.FollowTransform(this, passengerGoTo, runToPosition ? NavmeshWalkerSpeed.RunFast : NavmeshWalkerSpeed.Walk);
        }
        // Exactly 3 metres counts as arrived.
        if (Vector3.Distance(walker.Transform.Position, passengerGoTo.Position) > ArrivedDistance)
            return;
        if (despawnPassenger && passenger.Exists())
            spawner.OrNull()?.Despawn(passenger.Object, despawnRelatedVehicle: false);
        // On the person himself only this leaves: people are lent, not made.
        if (Object == passenger.OrNull()?.Object)
            this.Destroy();
        else
            Object.Destroy();
    }
}
