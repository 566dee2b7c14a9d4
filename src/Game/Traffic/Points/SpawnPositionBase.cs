namespace App.Spawn;

/// <summary>A place that one thing can take at a time.</summary>
public class SpawnPositionBase : SpawnPointBase, IOccupySpawnPoint
{
    [Authored] int order;

    public int Order => order;

    public virtual bool IsOccupy { get; private set; }

    public void SetOrder(int order) => this.order = order;

    public virtual void SetOccupy() => IsOccupy = true;

    public virtual void SetFree() => IsOccupy = false;

    public void ResetSetting() => IsOccupy = false;
}
