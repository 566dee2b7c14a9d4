using App.Traffic;
using Game.Tests.Law;

namespace Game.Tests.Jobs;

/// <summary>The hero at the wheel of a vehicle with work, in a city where nobody else drives.</summary>
public abstract class JobTest : EmergencyTest
{
    protected static MissionManager Missions => World.Find<MissionManager>()!;

    protected static PlayerSaveEntity Purse => World.Find<SaveEntities>()!.PlayerSave;

    protected VehicleComponents Drive(string id)
    {
        var vehicle = Put(id, 20);
        Hero.Find<CarDriver>()!.RunDirectlySitting(vehicle);
        RunUntil(() => vehicle.vehicleModesHandler!.Mode == VehicleMode.Player, 3, "the hero at the wheel");
        return vehicle;
    }

    /// <summary>At rest there, as if he had driven there.</summary>
    protected static void Bring(VehicleComponents vehicle, Vector3 place, float yaw)
    {
        vehicle.Transform.SetPose(place + Vector3.UnitY * 0.05f, Maths.Euler(0, yaw));
        vehicle.Find<Body>()!.Velocity = default;
    }
}
