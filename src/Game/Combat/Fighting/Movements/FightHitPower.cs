namespace App.Fighting;

/// <summary>How hard a blow shakes whom it meets.</summary>
public enum FightHitPower
{
    Weak = 0,
    Medium = 1,

    /// <summary>Pushes the victim away.</summary>
    Stagger = 2,
}
