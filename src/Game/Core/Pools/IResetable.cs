namespace App.Spawn;

/// <summary>A component that can be returned to the state it was first placed in. Must bear being reset twice.</summary>
public interface IResetable : IEngineObject
{
    void ResetStates();
}
