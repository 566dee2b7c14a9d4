namespace App.Powers;

/// <summary>A power that sweeps people and vehicles away, each time anew.</summary>
public abstract class AbilityWaveBase : AbilityGravityBase
{
    /// <summary>Lets go of those from last time first.</summary>
    protected virtual bool GetTargetsInRadius(Vector3 position, float radius)
    {
        targets.Release();
        return GetTargetsInRadius(position, radius, targets);
    }
}
