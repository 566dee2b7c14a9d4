using System.Runtime.InteropServices;
using Jitter2.Dynamics;

namespace Engine.Physics;

/// <summary>Follows the touches between solid colliders, sets their friction and reports them after each step.</summary>
internal static class CollisionWorld
{
    /// <summary>A busy street.</summary>
    const int Usual = 500;

    static readonly Dictionary<ColliderPair, Touch> touches = new(Usual);
    static readonly Dictionary<Arbiter, Touch> byArbiter = new(Usual);
    static readonly List<Touch> inOrder = new(Usual);
    static readonly Stack<Touch> spare = new(Enumerable.Range(0, Usual).Select(static _ => new Touch()));
    static readonly Comparison<Touch> byAge = static (a, b) => a.Pair.Key.CompareTo(b.Pair.Key);
    /// <summary>So many were there before the step; in the list, the new ones stand behind them.</summary>
    static int known;

    /// <summary>The simulation found two shapes touching, or about to. Two bodies both report the same touch.</summary>
    public static readonly Action<Arbiter> Begin = static arbiter =>
    {
        if (byArbiter.ContainsKey(arbiter))
            return;
        ref var data = ref arbiter.Handle.Data;
        var (first, second) = (ColliderOf(arbiter.Body1, data.Key.Key1), ColliderOf(arbiter.Body2, data.Key.Key2));
        var pair = new ColliderPair(first, second);
        if (!touches.TryGetValue(pair, out var touch))
        {
            touch = spare.TryPop(out var used) ? used : new Touch();
            touch.Start(pair);
            touches.Add(pair, touch);
            inOrder.Add(touch);
        }
        touch.Add(arbiter);
        byArbiter.Add(arbiter, touch);
        touch.ApplyMaterials();
    };

    public static readonly Action<Arbiter> End = static arbiter =>
    {
        if (byArbiter.Remove(arbiter, out var touch))
            touch.Arbiters.Remove(arbiter);
    };

    /// <summary>The simulation ends the touches of removed colliders silently and uses their records again.</summary>
    public static void BeforeStep()
    {
        var kept = 0;
        for (var i = 0; i < inOrder.Count; i++)
            if (!inOrder[i].IsOver && inOrder[i].Pair.IsValid)
                inOrder[kept++] = inOrder[i];
            else
                Drop(inOrder[i]);
        inOrder.RemoveRange(kept, inOrder.Count - kept);
        known = kept;
    }

    public static void Report()
    {
        var count = inOrder.Count;
        // The simulation finds them in another order in every run of the program.
        CollectionsMarshal.AsSpan(inOrder)[known..].Sort(byAge);
        for (var i = 0; i < count; i++)
            if (inOrder[i].Pair.IsValid)
                inOrder[i].Report();
    }

    public static void Reset()
    {
        touches.Clear();
        byArbiter.Clear();
        inOrder.Clear();
    }

    static void Drop(Touch touch)
    {
        foreach (var arbiter in touch.Arbiters)
            byArbiter.Remove(arbiter);
        touches.Remove(touch.Pair);
        touch.Clear();
        spare.Push(touch);
    }

    static Collider ColliderOf(RigidBody body, ulong shape)
    {
        if (body.Tag is Collider own)
            return own;
        foreach (var candidate in body.Shapes)
            if (candidate.ShapeId == shape)
                return ((IColliderShape)candidate).Collider;
        throw new InvalidOperationException("A touch with a shape that its body does not have.");
    }
}
