namespace App.Bosses;

public enum MagicType
{
    Projectiles,
    Ability,
    AcidCannon,

    /// <summary>Only a gesture.</summary>
    TailAttack,
}
