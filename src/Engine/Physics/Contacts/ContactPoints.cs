using System.Runtime.CompilerServices;

namespace Engine.Physics;

/// <summary>The points of one touch, at most eight. Held by value, so that a hit costs no memory and can be kept.</summary>
public struct ContactPoints
{
    const int Most = 8;

    Slots slots;

    public int Count { get; private set; }

    public readonly Vector3 this[int index] =>
        index < Count ? slots[index] : throw new ArgumentOutOfRangeException(nameof(index));

    /// <summary>Only where there is one.</summary>
    public readonly Vector3 Middle
    {
        get
        {
            var sum = Vector3.Zero;
            for (var i = 0; i < Count; i++)
                sum += slots[i];
            return sum / Count;
        }
    }

    internal void Add(Vector3 point)
    {
        if (Count < Most)
            slots[Count++] = point;
    }

    [InlineArray(Most)]
    struct Slots
    {
        Vector3 first;
    }
}
