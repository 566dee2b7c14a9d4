namespace Bots;

/// <summary>
/// Holds those who are out against what the quality allows. Whoever was put into the streets counts. Beyond the caps there may be only
/// people who have got out of a car or up from a bench, and vehicles that a crew has come back to or somebody has taken.
/// </summary>
sealed class CapWatch(Findings findings)
{
    /// <summary>Whether each still counts.</summary>
    readonly Dictionary<SceneObject, bool> counting = [];
    readonly HashSet<SceneObject> present = [];
    readonly Dictionary<string, int> allowed = [];

    /// <summary>How many were out at once at most.</summary>
    public SortedDictionary<string, int> Most { get; } = [];

    public void Forget()
    {
        counting.Clear();
        allowed.Clear();
    }

    public void Look(List<SceneObject> people, List<SceneObject> vehicles)
    {
        if (World.Find<HumanSpawner>().OrNull() is not { } spawner || World.Find<QualitySchemeManager>().OrNull() is not { } quality)
            return;
        present.Clear();
        Hold(people, IsOnHisWay, spawner.maxHumanCount, "people");
        var scheme = quality.GetScheme().vehicleSpawn;
        Hold(vehicles, IsTraffic, scheme.maxVehicleCount1, "vehicles");
        foreach (var gone in counting.Keys.Where(thing => !present.Contains(thing)).ToArray())
            counting.Remove(gone);
    }

    void Hold(List<SceneObject> things, Func<SceneObject, bool> counts, int most, string kind)
    {
        var count = 0;
        foreach (var thing in things)
        {
            present.Add(thing);
            counting[thing] = counts(thing) && (!counting.TryGetValue(thing, out var before) || before);
            count += counting[thing] ? 1 : 0;
        }
        // After a change to a lower quality those who are out may leave in peace, but nobody comes in their place.
        allowed[kind] = Math.Max(most, Math.Min(count, allowed.GetValueOrDefault(kind)));
        // One may have been on its way when the quality was changed.
        if (count > allowed[kind] + (allowed[kind] > most ? 1 : 0))
            findings.Add($"more {kind} than allowed", $"{count} of {allowed[kind]} after {Time.Now:0.0} s");
        Most[kind] = Math.Max(count, Most.GetValueOrDefault(kind));
    }

    static bool IsOnHisWay(SceneObject person) => person.Parent.Exists()
        ? person.Root.Tag is Tags.Bicycle or Tags.Gyroboard or Tags.Skateboard
        : person.FindBelow<PastimeAIModule>().OrNull()?.IsSettled != true;

    static bool IsTraffic(SceneObject vehicle) =>
        vehicle.TryFind(out VehicleComponents? hub) && hub.Driver.Exists() && hub.Driver.Object.Tag != Tags.Player;
}
