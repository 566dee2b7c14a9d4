namespace App.Spawn;

/// <summary>Resets everything on a reused person or vehicle.</summary>
public sealed class Resetor : Component
{
    List<IResetable>? resetables;

    public void ResetStates()
    {
        if (resetables is null)
            FindAllBelow(resetables = [], includeInactive: true);
        foreach (var resetable in resetables)
            if (resetable.Exists())
                resetable.ResetStates();
    }
}
