namespace App.AI.Monitor;

/// <summary>Looks round the whole city every few seconds and keeps those who need help, so that crews needn't search themselves.</summary>
public abstract class TroubleMonitor<T>(float checkInterval) : Component
{
    readonly DurationTimer checkTimer = new();
    readonly List<SceneObject> found = new(256);

    protected List<T> Troubles { get; } = new(16);

    protected override void OnFirstFrame() => checkTimer.Run(checkInterval);

    protected override void OnFrame()
    {
        if (!checkTimer.Done())
            return;
        checkTimer.Run(checkInterval);
        Troubles.Clear();
        LookRound();
    }

    protected abstract void LookRound();

    /// <summary>The list is the same at every call: go through it before the next.</summary>
    protected List<SceneObject> AllWith(string tag)
    {
        World.FindAllByTag(tag, found);
        return found;
    }
}
