namespace Engine.Animation;

/// <summary>The clips that one state plays at this moment, with their shares.</summary>
internal sealed class ClipMix
{
    (AnimationClip Clip, float Weight)[] items = new (AnimationClip, float)[4];

    public int Count { get; private set; }

    public (AnimationClip Clip, float Weight) this[int index] => items[index];

    /// <summary>Speaks for the whole mix: its events are called, its name is told.</summary>
    public AnimationClip? Heaviest { get; private set; }

    /// <summary>In seconds, weighted; 0 without clips.</summary>
    public float Length { get; private set; }

    float heaviestWeight;

    public void Clear()
    {
        Count = 0;
        Length = heaviestWeight = 0;
        Heaviest = null;
    }

    public void Add(AnimationClip clip, float weight)
    {
        if (weight <= 0)
            return;
        if (Count == items.Length)
            Array.Resize(ref items, Count * 2);
        items[Count++] = (clip, weight);
        Length += clip.Length * weight;
        if (weight > heaviestWeight)
            (Heaviest, heaviestWeight) = (clip, weight);
    }
}
