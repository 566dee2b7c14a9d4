namespace App.Bosses;

/// <summary>What comes of a boss's gesture.</summary>
public enum MagicType
{
    Projectiles,
    Ability,
    AcidCannon,

    /// <summary>Only a gesture.</summary>
    TailAttack,
}
