namespace App.Minigames.HairDressing;

/// <summary>How hard a level makes it to find the right haircut.</summary>
public sealed class CustomerRequirementSettings
{
    /// <summary>With fewer haircuts than that, all are offered.</summary>
    public int activatedItemsCount = 15;
    public List<RequirementByStar> requirementPerStars = [];
}
