/*
 * Gives each spawn point that becomes active a free icon, led by the spawner's events, and lets
 * MiniMap switch the icons by distance through ShowNear, until Forget ends the listening.
 */
namespace App.GUI;

/// <summary>Leads the icons of one kind of parked vehicles: each stands for one place, and shows while the hero is near.</summary>
sealed class ParkedMachines
{
    readonly RandomVehicleSpawner spawner;
    readonly SceneObject?[] icons;
    /// <summary>
    /// Runs parallel to icons: points[i] is the place for which icons[i] stands, and null marks a
    /// free icon.
    /// </summary>
    readonly RandomVehicleSpawnPoint?[] points;
    readonly float reach;

    public ParkedMachines(RandomVehicleSpawner spawner, SceneObject?[] icons, float reach)
    {
        (this.spawner, this.icons, this.reach) = (spawner, icons, reach);
        points = new RandomVehicleSpawnPoint?[icons.Length];
        spawner.OnSpawnPointActivated += OnActivated;
        spawner.OnSpawnPointDeactivated += OnDeactivated;
    }

    public void Forget()
    {
        spawner.OnSpawnPointActivated -= OnActivated;
        spawner.OnSpawnPointDeactivated -= OnDeactivated;
    }

    public void ShowNear(Vector3 hero)
    {
        for (var i = 0; i < points.Length; i++)
            if (points[i].OrNull() is { } point)
                icons[i].SetActiveSafe(Vector3.Distance(hero, point.Position) < reach);
    }

    /// <summary>With all icons taken it gets none.</summary>
    void OnActivated(RandomVehicleSpawnPoint point)
    {
        // A point that no longer exists frees its icon, too. The icon is only placed here;
        // ShowNear decides whether it is seen.
        var free = Array.FindIndex(points, known => !known.Exists());
        if (free < 0 || points.Contains(point))
            return;
        MiniMap.SetIconPosition(icons[free], point.Position);
        points[free] = point;
    }

    void OnDeactivated(RandomVehicleSpawnPoint point)
    {
        var place = Array.IndexOf(points, point);
        if (place < 0)
            return;
        // ShowNear passes over empty places, so the icon would stay lit.
        icons[place].SetActiveSafe(false);
        points[place] = null;
    }
}
