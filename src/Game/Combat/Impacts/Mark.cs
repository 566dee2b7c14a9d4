namespace App.Weapons;

/// <summary>A trace that stays for long. There are only so many: the oldest goes when a new one comes.</summary>
public sealed class Mark : Component
{
    const int Most = 90;

    /// <summary>Those that are seen, the oldest first.</summary>
    static readonly Kept<List<Mark>> marks = new(static () => new(Most + 1));

    protected override void OnEnabled()
    {
        marks.Value.Add(this);
        if (marks.Value.Count > Most)
            marks.Value[0].Object.Release();
    }

    /// <summary>It may be another trace soon.</summary>
    protected override void OnDisabled() => marks.Value.Remove(this);
}
