namespace App.RPG.Attributes;

public interface IAttributeModifier
{
    /// <summary>Appends the changes that count at the moment.</summary>
    void GetModifiers(List<AttributeData> list);
}
