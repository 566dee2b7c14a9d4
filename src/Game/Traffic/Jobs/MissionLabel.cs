namespace App.Traffic;

/// <summary>The line of text that a job shows.</summary>
public sealed class MissionLabel : Component
{
    readonly DurationTimer hideTimer = new();
    bool initialized;

    public bool Active { get; private set; }

    public string Label { get; private set; } = "";

    public void Init()
    {
        if (initialized)
            return;
        initialized = true;
        Hide();
    }

    /// <summary>Without a time it stays until it is replaced or hidden.</summary>
    public void Show(string text, float hideAfter = 0)
    {
        if (IsDestroyed)
            return;
        Init();
        (Label, Active) = (text, true);
        if (hideAfter > 0)
            hideTimer.Run(hideAfter);
        else
            hideTimer.Stop();
    }

    public void Hide()
    {
        Active = false;
        hideTimer.Stop();
    }

    protected override void OnCreated() => Init();

    protected override void OnFrame()
    {
        if (Active && hideTimer.Done())
            Hide();
    }
}
