namespace App.RPG.Attributes;

/// <summary>Sums up what all modifiers do to a character.</summary>
public interface IAttributesManager
{
    void Register(IAttributeModifier modifier);
    void Unregister(IAttributeModifier modifer);
    void Update(float deltaTime);

    /// <param name="isPercentual">A share, 0.1 for ten per cent, in place of an amount.</param>
    float GetValue(AttributeType type, bool isPercentual);
    void GetValues(AttributeType type, out float value, out float valuePercentual);
}
