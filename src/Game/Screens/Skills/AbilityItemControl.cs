/*
 * Draws the name and icon of its Data, and passes itself to the callback when pressed, so the list
 * can read the Data of that moment.
 */
namespace App.GUI;

/// <summary>A power in the list of those that the hero has learned.</summary>
public sealed class AbilityItemControl : Component
{
    public Image? imageIcon;
    public Button? button;
    public Label textName = null!;

    public SkillsViewController.AbilityData? Data
    {
        get;
        set
        {
            // Equal data is not drawn again; null empties the name and the icon.
            if (field == value)
                return;
            field = value;
            textName.text = value?.Name ?? "";
            if (imageIcon.Exists())
                imageIcon.picture = value?.Icon;
        }
    }

    public void Initialize(Action<AbilityItemControl> select) => button.AddClickListener(() => select(this));
}
