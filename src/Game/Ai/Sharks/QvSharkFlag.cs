namespace App.AI;

/// <summary>Marks a victim that a shark has come for, until he comes back to life.</summary>
public sealed class QvSharkFlag : Component, IResetable
{
    public void ResetStates()
    {
        FindAbove<QvSharkController>(includeInactive: true).OrNull()?.LetGo();
        this.Destroy();
    }
}
