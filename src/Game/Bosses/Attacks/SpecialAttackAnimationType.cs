namespace App.Bosses;

/// <summary>Which gesture announces a special attack.</summary>
public enum SpecialAttackAnimationType
{
    Magic,
    Charge,
    TailAttack,
}
