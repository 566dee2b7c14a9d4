/*
 * Answers which bodies are near another from a list sorted by x: FindNear gets its first candidate
 * by binary search and stops at the first one beyond its reach. Add appends without sorting, and
 * positions change from outside, so Sort has to run before FindNear can be relied on.
 */
namespace Engine.Navigation.Crowds;

/// <summary>All bodies in order of their x position, so that neighbours are found without looking at everybody.</summary>
internal sealed class Crowd
{
    /// <summary>Bodies on another floor don't count.</summary>
    const float SameFloor = 1.5f;

    readonly List<CrowdBody> bodies = new(1024);
    float longest;

    public void Add(CrowdBody body) => bodies.Add(body);

    public void Remove(CrowdBody body) => bodies.Remove(body);

    /// <summary>Nearly sorted already: people don't move far in a frame.</summary>
    public void Sort()
    {
        longest = 0;
        for (var i = 0; i < bodies.Count; i++)
        {
            var body = bodies[i];
            longest = MathF.Max(longest, MathF.Abs(body.Length.X));
            var place = i;
            for (; place > 0 && bodies[place - 1].Position.X > body.Position.X; place--)
                bodies[place] = bodies[place - 1];
            bodies[place] = body;
        }
    }

    public void FindNear(CrowdBody body, float distance, List<CrowdBody> near)
    {
        near.Clear();
        // The order goes by the middles, but long bodies may reach in from further away: with a
        // distance of 3 and a longest of 4, one whose middle is 6 away may end 2 away.
        var reach = distance + longest;
        for (var i = FirstFrom(body.Position.X - reach); i < bodies.Count && bodies[i].Position.X <= body.Position.X + reach; i++)
        {
            var other = bodies[i];
            if (other.Owner.Object != body.Owner.Object && MathF.Abs(other.Height - body.Height) < SameFloor
                && Vector2.DistanceSquared(other.Nearest(body.Position), body.Position) < distance * distance)
                near.Add(other);
        }
    }

    /// <summary>
    /// The first index whose x is not below the given one, or the count if there is none.
    /// </summary>
    int FirstFrom(float x)
    {
        var (low, high) = (0, bodies.Count);
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (bodies[middle].Position.X < x)
                low = middle + 1;
            else
                high = middle;
        }
        return low;
    }
}
