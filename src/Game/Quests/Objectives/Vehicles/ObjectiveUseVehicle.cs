/*
 * Brings a vehicle on activation and, at each update, fails if it is useless, brings another if it
 * is missing, or finishes once the player is its driver.
 */
namespace App.Quests;

/// <summary>Take the wheel of a vehicle. The objectives that follow are about this one.</summary>
public sealed class ObjectiveUseVehicle : VehicleGameplayObjective
{
    protected override void OnActivated() => Bring();

    protected override void OnUpdate(float deltaTime)
    {
        if (data!.IsVehicleUseless)
            Fail();
        else if (!vehicle.Exists())
            Bring();
        else if (vehicle.Driver.Exists() && vehicle.Driver == Player.Transform)
            Finish();
    }

    protected override Vector3 GetNavigationPosition() => vehicle.OrNull()?.Transform.Position ?? Position;

    protected override void OnDeactivated() => vehicle = null;

    protected override void OnVehicleDestroyed(SceneObject? killer, int damageType)
    {
        base.OnVehicleDestroyed(killer, damageType);
        Fail();
    }

    void Bring()
    {
        SpawnVehicle();
        // After a failed spawn the vehicle stays missing, so the next update tries again; the
        // shared data keeps its former value.
        if (!vehicle.Exists())
            return;
        data!.Vehicle = vehicle;
        vehicle.IsAskedFor = true;
    }
}
