namespace App.Vehicles;

/// <summary>Clears a wreck away.</summary>
public sealed class WreckDestroyer : Component
{
    /// <summary>Seconds that it lies about, and for which it stays on under the player's eyes.</summary>
    const float Stays = 45, StaysWatched = 120;

    readonly DurationTimer timer = new();

    protected override void OnFirstFrame() => timer.Run(Stays);

    protected override void OnFrame()
    {
        if (timer.Done() && (timer.GetRemainingTime() < -StaysWatched || !PlayerView.Sees(Transform.Position, girth: PlayerView.Car)))
            Object.Destroy();
    }

    /// <summary>Lasers, kicks and blasts send this by name.</summary>
    public void AddForceVehicle(float power) => VehicleExplosion.Push(Object, power);
}
