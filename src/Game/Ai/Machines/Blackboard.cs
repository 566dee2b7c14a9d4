namespace App.AI;

/// <summary>What one thinking thing knows and others may tell it.</summary>
public abstract class Blackboard
{
    public void Reset() => OnReset();

    protected abstract void OnReset();
}
