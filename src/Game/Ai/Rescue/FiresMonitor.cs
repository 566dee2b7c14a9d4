namespace App.AI.Monitor;

/// <summary>Knows which vehicles burn.</summary>
public sealed class FiresMonitor : Component
{
    /// <summary>Seconds.</summary>
    const float CheckInterval = 4;

    readonly DurationTimer checkTimer = new();
    readonly List<FireManager> fires = new(8);
    readonly List<SceneObject> found = new(256);

    protected override void OnFirstFrame() => checkTimer.Run(CheckInterval);

    protected override void OnFrame()
    {
        if (!checkTimer.Done())
            return;
        checkTimer.Run(CheckInterval);
        fires.Clear();
        World.FindAllByTag(Tags.Vehicle, found);
        foreach (var vehicle in found)
            if (vehicle.TryFind(out FireManager? fire) && fire.IsInFire && (fire.IsWreck || IsTraffic(vehicle)))
                fires.Add(fire);
    }

    public FireManager? FindFireWithinDistance(Vector3 origin, float maxDistance)
    {
        foreach (var fire in fires)
            if (fire.Exists() && Vector3.Distance(fire.Transform.Position, origin) <= maxDistance)
                return fire;
        return null;
    }

    /// <summary>Vehicles whose removal is switched off belong to a job of the player's.</summary>
    static bool IsTraffic(SceneObject vehicle) => vehicle.Find<DestroyGameObject>().OrNull() is { Enabled: true };
}
