namespace App.Fighting;

/// <summary>Where a blow lands, and so how its victim flinches.</summary>
public enum FightHitHeight
{
    High = 0,
    Mid = 1,
}
