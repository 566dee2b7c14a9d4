namespace App.GUI;

/// <summary>The job under way: a line of text and perhaps a countdown.</summary>
public sealed class SimpleMissionVars
{
    public readonly BoolVar missionActive = new();
    public readonly BoolVar counterActive = new();
    public readonly StringVar missionLabel = new("~Mission label~");
    public readonly IntVar remainTime = new(119);
}
