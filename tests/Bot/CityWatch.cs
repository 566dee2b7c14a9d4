using Content.City.Plan;

namespace Bots;

/// <summary>
/// Looks over the city while somebody plays, and writes down what must never be: numbers that are none, people and cars below
/// the ground, more of them than the quality allows.
/// </summary>
public sealed class CityWatch
{
    /// <summary>Seconds between two looks.</summary>
    const float Interval = 0.5f;

    /// <summary>Metres below which there is nothing: under the streets, and under the bottom of the sea.</summary>
    const float Underground = -1, SeaBottom = -12;

    /// <summary>Out in the streets at once: those of the traffic, those parked, and a few whom somebody has called.</summary>
    const int PeopleAllowed = 60, VehiclesAllowed = 100;

    static readonly string[] tags = [Tags.Player, Tags.Enemy, Tags.Vehicle, Tags.Bicycle, Tags.Gyroboard, Tags.Skateboard];

    readonly List<SceneObject> found = new(256);
    readonly SortedDictionary<string, string> faults = [];
    float nextLook;

    /// <summary>The first of each kind.</summary>
    public IReadOnlyCollection<string> Faults => faults.Values;

    public void Look(Bot bot)
    {
        if (Time.Now < nextLook)
            return;
        nextLook = Time.Now + Interval;
        foreach (var tag in tags)
        {
            World.FindAllByTag(tag, found);
            foreach (var thing in found)
                Check(thing, tag, bot);
        }
        Count(Tags.Enemy, PeopleAllowed);
        Count(Tags.Vehicle, VehiclesAllowed);
    }

    void Check(SceneObject thing, string tag, Bot bot)
    {
        var place = thing.Transform.Position;
        if (!float.IsFinite(place.X + place.Y + place.Z + thing.Transform.Rotation.LengthSquared()))
            Report($"{tag} without a place", thing, bot);
        else if (place.Y < (CityLayout.Grid.Contains(place) ? Underground : SeaBottom))
            Report($"{tag} below the ground", thing, bot);
    }

    void Report(string fault, SceneObject thing, Bot bot) => faults.TryAdd(fault,
        $"{fault}: {thing} at {thing.Transform.Position} after {Time.Now:0.0} s, the hero at {bot.Position} ({bot.Doing}, {bot.Mode})");

    /// <summary>Passengers and those who wait in a pool are below something else.</summary>
    void Count(string tag, int allowed)
    {
        World.FindAllByTag(tag, found);
        var count = found.Count(static thing => !thing.Parent.Exists());
        if (count > allowed)
            faults.TryAdd($"{tag} crowd", $"{count} of '{tag}' are out after {Time.Now:0.0} s, {allowed} are allowed.");
    }
}
