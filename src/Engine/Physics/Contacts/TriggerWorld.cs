namespace Engine.Physics;

/// <summary>
/// Keeps the pairs of a trigger and something inside it. Leaving raises an exit; disabling, hiding or destroying one of the
/// two ends the pair without a word.
/// </summary>
internal static class TriggerWorld
{
    static readonly List<ColliderPair> near = new(1024);
    static readonly List<ColliderPair> inside = new(1024);

    /// <summary>How those inside stood at their last test: most of them are parked cars.</summary>
    static readonly List<(Stance One, Stance Other)> tested = new(1024);
    static readonly HashSet<long> known = new(1024);

    /// <summary>Those near: fast bodies, and the pieces of a mesh, meet the same trigger again and again in one step.</summary>
    static readonly HashSet<long> noted = new(1024);
    static readonly Comparison<ColliderPair> byAge = static (a, b) => a.Key.CompareTo(b.Key);

    /// <summary>Drops the pairs that have ended, so that the same two can meet anew in the coming step.</summary>
    public static void BeforeStep()
    {
        var kept = 0;
        for (var i = 0; i < inside.Count; i++)
            if (inside[i].IsValid)
                (inside[kept], tested[kept++]) = (inside[i], tested[i]);
            else
                known.Remove(inside[i].Key);
        inside.RemoveRange(kept, inside.Count - kept);
        tested.RemoveRange(kept, tested.Count - kept);
    }

    /// <summary>The two came close in this step.</summary>
    public static void Consider(Collider one, Collider other)
    {
        var pair = new ColliderPair(one, other);
        if (!known.Contains(pair.Key) && noted.Add(pair.Key))
            near.Add(pair);
    }

    public static void Report()
    {
        var before = inside.Count;
        AddNewcomers();
        for (var i = 0; i < inside.Count; i++)
        {
            var pair = inside[i];
            if (!pair.IsValid)
                continue;
            if (i >= before)
                ContactCalls.Trigger(Callbacks.TriggerEnter, pair.One, pair.Other);
            else if (PairFilter.CanMeet(pair.One, pair.Other) && IsStillInside(i))
                ContactCalls.Trigger(Callbacks.TriggerStay, pair.One, pair.Other);
            else
            {
                inside[i] = pair.Ended();
                ContactCalls.Trigger(Callbacks.TriggerExit, pair.One, pair.Other);
            }
        }
    }

    public static void Reset()
    {
        near.Clear();
        noted.Clear();
        inside.Clear();
        tested.Clear();
        known.Clear();
    }

    static bool IsStillInside(int place)
    {
        var pair = inside[place];
        var now = (Stance.Of(pair.One), Stance.Of(pair.Other));
        if (tested[place] == now)
            return true;
        tested[place] = now;
        return ShapeTests.Overlap(pair.One, pair.Other);
    }

    static void AddNewcomers()
    {
        near.Sort(byAge);
        foreach (var pair in near)
            if (pair.IsValid && ShapeTests.Overlap(pair.One, pair.Other) && known.Add(pair.Key))
            {
                inside.Add(pair);
                tested.Add((Stance.Of(pair.One), Stance.Of(pair.Other)));
            }
        near.Clear();
        noted.Clear();
    }
}
