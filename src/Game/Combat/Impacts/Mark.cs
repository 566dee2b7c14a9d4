namespace App.Weapons;

/// <summary>A trace that stays for long. There are only so many: the oldest goes when a new one comes.</summary>
public sealed class Mark : Component
{
    const int Most = 90;

    static readonly Queue<Mark> marks = new(Most + 1);

    protected override void OnEnabled()
    {
        marks.Enqueue(this);
        if (marks.Count > Most && marks.Dequeue() is var oldest && oldest.Exists() && oldest != this)
            oldest.Object.Release();
    }
}
