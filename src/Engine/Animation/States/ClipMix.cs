namespace Engine.Animation;

/// <summary>The clips that one state plays at this moment, with their shares.</summary>
internal sealed class ClipMix
{
    (AnimationClip Clip, float Weight)[] items = new (AnimationClip, float)[8];

    public int Count { get; private set; }

    public (AnimationClip Clip, float Weight) this[int index] => items[index];

    /// <summary>Speaks for the whole mix: its events are called, its name is told.</summary>
    public AnimationClip? Heaviest { get; private set; }

    /// <summary>
    /// In seconds, weighted; 0 without clips. Those that keep their own time count only where there are no others.
    /// </summary>
    public float Length => pacedWeight > 0 ? pacedLength / pacedWeight : ownLength;

    /// <summary>Of all weight, that of the clips which keep in step with each other.</summary>
    public float InStep => pacedWeight;

    float heaviestWeight, pacedWeight, pacedLength, ownLength;

    public void Clear()
    {
        Count = 0;
        heaviestWeight = pacedWeight = pacedLength = ownLength = 0;
        Heaviest = null;
    }

    public void Add(AnimationClip clip, float weight)
    {
        if (weight <= 0)
            return;
        if (Count == items.Length)
            Array.Resize(ref items, Count * 2);
        items[Count++] = (clip, weight);
        if (clip.ownPace)
            ownLength += clip.Length * weight;
        else
            (pacedLength, pacedWeight) = (pacedLength + clip.Length * weight, pacedWeight + weight);
        if (weight > heaviestWeight)
            (Heaviest, heaviestWeight) = (clip, weight);
    }
}
