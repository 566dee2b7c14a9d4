namespace App.Bosses;

/// <summary>Where a boss places a power.</summary>
public enum BossAbilityActivationPosition
{
    Target,
    Self,

    /// <summary>The ground next to the target that the boss can walk to.</summary>
    ClosestNavmeshPoint,
}
