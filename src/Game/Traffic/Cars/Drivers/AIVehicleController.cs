/*
 * Ties what a car's drivers report to changes of mode. When the lane driver is stuck or an
 * immobile obstacle is reported, DriveAround picks a point further along the route and hands over
 * to the targetting driver. Once that one reports that it is close to the route, ReturnToLane
 * hands back to the lane driver. OnCreated subscribes and registers the seeker, and OnDestroyed
 * undoes both.
 */
namespace App.Traffic;

/// <summary>Sends a car around what blocks its lane, and back onto it.</summary>
public sealed class AIVehicleController : AbstractAIScript
{
    /// <summary>Metres along the lane to the point behind the obstacle.</summary>
    const float DetourLength = 20;

    AIVehicleModesHandler modes = null!;
    CurveVehicleController laneDriver = null!;
    TargettingVehicleController targetDriver = null!;
    RoadSeeker seeker = null!;
    VehicleStuckManager stuckManager = null!;
    VehiclesManager? vehiclesManager;

    protected override void OnCreated()
    {
        modes = this.GetComponentSafe<AIVehicleModesHandler>()!;
        laneDriver = this.GetComponentSafe<CurveVehicleController>()!;
        targetDriver = this.GetComponentSafe<TargettingVehicleController>()!;
        seeker = this.GetComponentSafe<RoadSeeker>()!;
        stuckManager = this.GetComponentSafe<VehicleStuckManager>()!;
        vehiclesManager = ServiceLocator.Get<VehiclesManager>(showError: true);
        laneDriver.OnStuck += DriveAround;
        stuckManager.OnImobileObstacle += DriveAround;
        targetDriver.OnCloseToRoute += ReturnToLane;
        vehiclesManager.OrNull()?.Register(seeker);
    }

    protected override void OnDestroyed()
    {
        laneDriver.OnStuck -= DriveAround;
        stuckManager.OnImobileObstacle -= DriveAround;
        targetDriver.OnCloseToRoute -= ReturnToLane;
        vehiclesManager.OrNull()?.Unregister(seeker);
    }

    void DriveAround()
    {
        // Two events lead here, and either may come during a detour; only Common starts one, so a
        // target already set stays.
        if (modes.Mode != AIVehicleMode.Common || !seeker.Route.Exists())
            return;
        // Asked for before the switch, because SetMode turns the seeker off and the target driver
        // on.
        targetDriver.SetTarget(seeker.GetForwardPosition(DetourLength).Position, TargetMode.RoadPoint);
        modes.SetMode(AIVehicleMode.Target);
    }

    void ReturnToLane() => modes.SetMode(AIVehicleMode.Common);
}
