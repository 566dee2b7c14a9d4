namespace App.Fighting;

/// <summary>One strike.</summary>
public sealed class FightHitDefinition
{
    public float damage;
    public FightHitHeight height;
    public FightHitPower power;

    /// <summary>Degrees by which the strike comes from the side of the attacker.</summary>
    public float yAngleOffset;
}
