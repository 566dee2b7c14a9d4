namespace App.Fighting;

/// <summary>The side of the victim on which the attacker stands.</summary>
public enum BasicHitSide
{
    Front = 0,
    Back = 1,
    Left = 2,
    Right = 3,
}
