namespace App.Vehicles;

/// <summary>Clears a wreck away.</summary>
public sealed class WreckDestroyer : Component
{
    const float Stays = 45;

    readonly DurationTimer timer = new();

    protected override void OnFirstFrame() => timer.Run(Stays);

    protected override void OnFrame()
    {
        if (timer.Done())
            Object.Destroy();
    }

    /// <summary>Lasers, kicks and blasts send this by name.</summary>
    public void AddForceVehicle(float power) => VehicleExplosion.Push(Object, power);
}
