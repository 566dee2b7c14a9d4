namespace App.Fighting;

public enum FightHitHeight
{
    High = 0,
    Mid = 1,
}
