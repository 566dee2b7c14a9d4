/*
 * Marks the chosen tab by its picture and raises that tab's signal, whether the choice comes from
 * a click or from code.
 */
namespace App.GUI;

/// <summary>Tabs of which one is chosen.</summary>
public sealed class TabsParent : Component
{
    public Picture? NonActiveTabSprite, ActiveTabSprite;
    public List<Tab> Tabs = [];

    /// <summary>
    /// Needs at least one tab, as an empty list throws.
    /// </summary>
    public void SelectFirstTab() => OnTabSelected(Tabs[0]);

    public void OnTabSelected(Tab tab)
    {
        foreach (var other in Tabs)
            other.tabButton.Find<Image>()!.picture = other == tab ? ActiveTabSprite : NonActiveTabSprite;
        // Raised after the pictures change, and also when the tab was already chosen.
        tab.tabSelectedAction.Raise();
    }

    protected override void OnCreated()
    {
        foreach (var tab in Tabs)
            tab.tabButton.AddClickListener(() => OnTabSelected(tab));
    }
}

public sealed class Tab
{
    public Button tabButton = null!;
    public Signal tabSelectedAction = new();
}
