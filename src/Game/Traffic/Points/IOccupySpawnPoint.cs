namespace App.Spawn;

/// <summary>A place for one.</summary>
public interface IOccupySpawnPoint : IEngineObject
{
    bool IsOccupy { get; }
    void SetOccupy();
    void SetFree();
}
