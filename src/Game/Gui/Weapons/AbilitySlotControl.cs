/*
 * Shows a slot's icon, or a text when it has none, and hands itself to a callback when its button
 * is clicked.
 */
namespace App.GUI.Controls;

/// <summary>A place for one of the powers that the player takes along.</summary>
public sealed class AbilitySlotControl : Component
{
    public Image? imageIcon;
    public Label? textEmpty;

    Action<AbilitySlotControl>? select;

    public int Index { get; private set; }

    public Picture? Icon
    {
        get;
        set
        {
            field = value;
            if (imageIcon.Exists())
                imageIcon.picture = value;
            imageIcon.SetActiveSafe(value is not null);
            textEmpty.SetActiveSafe(value is null);
        }
    }

    /// <summary>
    /// Call it once, as each call adds another click listener. A null callback makes clicks do
    /// nothing.
    /// </summary>
    public void Initialize(int index, Action<AbilitySlotControl>? onSelect)
    {
        Index = index;
        select = onSelect;
        Find<Button>().AddClickListener(() => select?.Invoke(this));
    }
}
