namespace App.Spawn;

/// <summary>Resets everything on a reused person or vehicle.</summary>
public sealed class Resetor : Component
{
    List<IResetable>? resetables;

    /// <summary>For what a person gets only in the course of his life. The first reset finds all that is there by then.</summary>
    public void Add(IResetable late) => resetables?.AddUnique(late);

    public void ResetStates()
    {
        if (resetables is null)
            FindAllBelow(resetables = [], includeInactive: true);
        foreach (var resetable in resetables)
            if (resetable.Exists())
                resetable.ResetStates();
    }
}
