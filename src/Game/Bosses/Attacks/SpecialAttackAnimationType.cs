namespace App.Bosses;

public enum SpecialAttackAnimationType
{
    Magic,
    Charge,
    TailAttack,
}
