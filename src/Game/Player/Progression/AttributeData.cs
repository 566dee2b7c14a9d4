namespace App.RPG.Attributes;

/// <summary>One change to one attribute.</summary>
public sealed class AttributeData
{
    public AttributeType Attribute;

    /// <summary>In percent (25 is +25 %) when <see cref="IsPercentual"/>, else added as it is.</summary>
    public float Value;

    public bool IsPercentual;
}
