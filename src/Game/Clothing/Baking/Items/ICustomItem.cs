namespace App.Clothing;

/// <summary>One thing of which a hero can be put together.</summary>
public interface ICustomItem
{
    string Name { get; }
    CustomizationItemTypes CustomizationItemType { get; }

    /// <summary>The same in the catalogue and in what is stored.</summary>
    string Id { get; }
    int Price { get; }

    /// <summary>Stands for wearing nothing of its kind.</summary>
    bool IsOptional { get; }
}
