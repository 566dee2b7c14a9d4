/*
 * Takes the powers from the context, and gives the chosen id back to it before leaving the nested
 * view. Without a context the list is empty and a choice only closes the screen.
 */
namespace App.GUI;

/// <summary>Puts one of the learned powers on a button.</summary>
public sealed class AbilitySelectionViewController : BaseController<AbilitySelectionView, IAbilitySelectionContext>
{
    readonly List<SkillsViewController.AbilityData> abilityData = new(8);

    protected override void OnInitialize()
    {
        view.Selected = OnAbilitySelected;
        view.Close = OnClose;
    }

    protected override void OnShow(bool resume)
    {
        // The same list is handed to the view each time, so it is emptied first, or powers would
        // pile up.
        abilityData.Clear();
        context?.GetAbilityData(abilityData);
        view.Abilities = abilityData;
    }

    void OnAbilitySelected(string abilityID)
    {
        context?.Select(abilityID);
        viewsManager.BackNestedView();
    }

    void OnClose() => viewsManager.BackNestedView();
}
