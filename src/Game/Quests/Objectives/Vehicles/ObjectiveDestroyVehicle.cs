namespace App.Quests;

public sealed class ObjectiveDestroyVehicle : VehicleGameplayObjective
{
    bool isSent;

    protected override void OnActivated() => Send();

    /// <summary>One that has left the world in another way is done for as well.</summary>
    protected override void OnUpdate(float deltaTime)
    {
        if (!isSent)
            Send();
        else if (!vehicle.Exists())
            Finish();
    }

    protected override void OnDeactivated()
    {
        EnableDestroyer(true);
        (vehicle, isSent) = (null, false);
    }

    protected override Vector3 GetNavigationPosition() => vehicle.OrNull()?.Transform.Position ?? Position;

    protected override void OnVehicleDestroyed(SceneObject? killer, int damageType)
    {
        base.OnVehicleDestroyed(killer, damageType);
        EnableDestroyer(true);
        Finish();
    }

    void Send()
    {
        SpawnVehicle();
        EnableDestroyer(false);
        isSent = vehicle.Exists();
    }
}
