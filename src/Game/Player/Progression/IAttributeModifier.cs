namespace App.RPG.Attributes;

/// <summary>Something that changes what the hero can do: skills, for one.</summary>
public interface IAttributeModifier
{
    /// <summary>Appends the changes that count at the moment.</summary>
    void GetModifiers(List<AttributeData> list);
}
