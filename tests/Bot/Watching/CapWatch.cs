namespace Bots;

/// <summary>
/// Holds those who are out against what the quality allows. Whoever was put into the streets counts. Beyond the caps there may be only
/// people who have got out of a car or up from a bench, and vehicles that a crew has come back to or somebody has taken.
/// </summary>
sealed class CapWatch(Findings findings)
{
    /// <summary>Seconds after the first look, and after a change to a lower quality, in which those who are too many go home.</summary>
    const float LeaveWithin = 30;

    /// <summary>Seconds until the city has counted again and sends home whoever is one too many.</summary>
    const float CountedWithin = 3;

    /// <summary>Whether each still counts.</summary>
    readonly Dictionary<SceneObject, bool> counting = [];
    readonly HashSet<SceneObject> present = [];
    readonly Dictionary<string, int> limits = [];
    readonly Dictionary<string, float> surplusUntil = [];

    /// <summary>How many were out at once at most.</summary>
    public SortedDictionary<string, int> Most { get; } = [];

    public void Forget()
    {
        counting.Clear();
        limits.Clear();
        surplusUntil.Clear();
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
        var isLower = limits.GetValueOrDefault(kind, int.MaxValue) > most;
        if (count <= most)
            surplusUntil.Remove(kind);
        // Who has got up from a bench before the first look can't be told from those on their way.
        else if (isLower || !surplusUntil.ContainsKey(kind))
            surplusUntil[kind] = Time.Now + (isLower ? LeaveWithin : CountedWithin);
        limits[kind] = most;
        if (count > most && Time.Now > surplusUntil.GetValueOrDefault(kind))
            findings.Add($"more {kind} than allowed", $"{count} of {most} after {Time.Now:0.0} s");
        Most[kind] = Math.Max(count, Most.GetValueOrDefault(kind));
    }

    static bool IsOnHisWay(SceneObject person) => person.Parent.Exists()
        ? person.Root.Tag is Tags.Bicycle or Tags.Gyroboard or Tags.Skateboard
        : person.FindBelow<PastimeAIModule>().OrNull()?.IsSettled != true;

    static bool IsTraffic(SceneObject vehicle) =>
        vehicle.TryFind(out VehicleComponents? hub) && hub.Driver.Exists() && hub.Driver.Object.Tag != Tags.Player;
}
