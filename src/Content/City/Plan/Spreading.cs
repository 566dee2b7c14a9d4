namespace Content.City.Plan;

/// <summary>Hands out names along the streets. The same one comes back as far away as the choice allows.</summary>
public sealed class Spreading
{
    readonly List<(string Name, Vector3 Place)> given = [];

    public string Next(Vector3 place, IEnumerable<string> names)
    {
        var name = names.MaxBy(name => DistanceToNearest(name, place))!;
        given.Add((name, place));
        return name;
    }

    float DistanceToNearest(string name, Vector3 place)
    {
        var nearest = float.MaxValue;
        foreach (var other in given)
            if (other.Name == name)
                nearest = MathF.Min(nearest, Vector3.Distance(other.Place, place));
        return nearest;
    }
}
