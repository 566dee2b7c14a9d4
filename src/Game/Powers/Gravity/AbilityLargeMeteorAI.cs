namespace App.Powers;

/// <summary>For bosses and machines, who aim by themselves.</summary>
public sealed class AbilityLargeMeteorAI : AbilityLargeMeteor
{
    /// <summary>Metres above their aim.</summary>
    public float upOffset = 3;

    protected override bool IsInReach() => true;

    protected override void OnActivated(Vector3 position) => base.OnActivated(position + Vector3.UnitY * upOffset);
}
