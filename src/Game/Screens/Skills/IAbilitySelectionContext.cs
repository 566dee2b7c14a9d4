namespace App.GUI;

/// <summary>Has powers to choose from, and takes the one that the player chooses.</summary>
public interface IAbilitySelectionContext
{
    void GetAbilityData(List<SkillsViewController.AbilityData> list);

    void Select(string abilityID);
}
