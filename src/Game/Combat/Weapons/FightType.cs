namespace App.Weapons;

/// <summary>What a hero fights with when he has chosen no weapon.</summary>
public enum FightType
{
    Unarmed = 0,
    Hammer = 1,
    DoubleKatana = 2,
}
