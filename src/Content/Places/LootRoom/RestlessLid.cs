namespace Content.Places.LootRoom;

/// <summary>Something inside wants to get out: now and then the lid jumps a little.</summary>
sealed class RestlessLid : Component
{
    /// <summary>Of the widest gap. Below 0 for a lid that is upside down.</summary>
    public float degrees = 11;

    /// <summary>Seconds from one fit to the next, and when in that time it comes.</summary>
    public float every = 7, after;

    const float Fit = 1.1f;
    const int Jumps = 4;

    LootBoxModel? box;

    protected override void OnCreated() => box = FindAbove<LootBoxModel>(includeInactive: true);

    protected override void OnFrame()
    {
        if (box.Exists() && box.IsOpen)
            return;
        var part = (Time.Now + every - after) % every / Fit;
        var gap = part < 1 ? MathF.Abs(MathF.Sin(part * MathF.PI * Jumps)) * (1 - part) : 0;
        Transform.LocalRotation = Maths.Euler(gap * degrees, 0);
    }
}
