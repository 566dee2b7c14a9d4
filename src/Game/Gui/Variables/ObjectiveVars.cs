namespace App.GUI;

/// <summary>The current objective of a quest.</summary>
public sealed class ObjectiveVars
{
    public readonly StringVar remainingText = new();
    public readonly StringVar shortDescription = new();
    public readonly StringVar longDescription = new();

    public void Refresh(GameplayObjective? objective) { } // open
}
