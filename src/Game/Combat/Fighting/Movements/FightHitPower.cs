namespace App.Fighting;

public enum FightHitPower
{
    Weak = 0,
    Medium = 1,

    /// <summary>Pushes the victim away.</summary>
    Stagger = 2,
}
