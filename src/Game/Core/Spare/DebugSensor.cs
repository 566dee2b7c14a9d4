namespace App.Core;

/// <summary>Counts on the screen how often something happens in quick succession.</summary>
public sealed class DebugSensor : Component
{
    public Label text = null!;

    static readonly Kept<DebugSensor?> instance = new(() => null);

    readonly DurationTimer markTimer = new();
    int count;

    /// <summary>It has happened. Without another time within so many seconds the count begins again.</summary>
    public static void Show(float duration) => instance.Value.OrNull()?.Count(duration);

    protected override void OnCreated()
    {
        instance.Value = this;
        text.Object.Active = false;
    }

    protected override void OnFrame()
    {
        if (!markTimer.TryFinish())
            return;
        count = 0;
        text.Object.Active = false;
    }

    void Count(float duration)
    {
        markTimer.Run(duration);
        text.text = $"{++count}";
        text.Object.Active = true;
    }
}
