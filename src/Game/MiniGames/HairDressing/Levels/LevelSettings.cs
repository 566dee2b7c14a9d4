namespace App.Minigames.HairDressing;

/// <summary>What a level of the salon asks for, and who comes in it.</summary>
public sealed class LevelSettings
{
    public int levelID = 1;

    /// <summary>What all haircuts together must cost.</summary>
    public int requiredCosts;

    /// <summary>At once.</summary>
    public int numberOfCustomersSuddenlyInSaloon = 1;
    public int requiredExperience = 5;

    /// <summary>One after the other, and again from the first.</summary>
    public List<CustomerSpawnSettings> customersSpawnSettings = [];
    public CustomerRequirementSettings customerRequirementSettings = new();

    public bool IsLastLevel { get; set; }
}
