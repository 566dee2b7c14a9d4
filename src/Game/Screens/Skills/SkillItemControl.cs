/*
 * Draws one skill and reports presses through Selected and Upgrade, with the row as argument.
 * Level and CanUpgrade redraw their part when set from outside; the row changes neither itself.
 * Mark only colours the row, and Select doesn't call it, so marking is left to whoever listens.
 */
namespace App.GUI;

/// <summary>A skill in the list, with its level and, while there are points, a way to the next.</summary>
public sealed class SkillItemControl : Component
{
    public Button? button, buttonUpgrade;
    public Image image = null!;
    public Image? imageIcon;
    public Label textName = null!, textLevel = null!;

    Color colorButtonBackup;

    public event Action<SkillItemControl>? Selected;

    public event Action<SkillItemControl>? Upgrade;

    public SkillSettingsItem Settings { get; private set; } = null!;

    public string ID => Settings.ID;

    public int Level
    {
        get;
        set
        {
            field = value;
            textLevel.text = value.ToString();
        }
    }

    public bool CanUpgrade
    {
        get;
        set
        {
            field = value;
            buttonUpgrade.SetActiveSafe(value);
        }
    }

    public void Initialize(SkillSettingsItem settings, string name)
    {
        Settings = settings;
        // Kept before the first Mark, which goes back to this colour. A second Initialize on a
        // marked row would take the mark for the normal colour, and add the listeners twice.
        colorButtonBackup = image.color;
        textName.text = name;
        if (imageIcon.Exists())
            imageIcon.picture = settings.icon;
        button.AddClickListener(Select);
        buttonUpgrade.AddClickListener(() =>
        {
            // The skill is selected first, so handlers of Upgrade find it as the current one.
            // CanUpgrade is read after them, since they may have changed it.
            Select();
            Upgrade?.Invoke(this);
            // Whoever has more points goes on with the same key.
            if (CanUpgrade)
                Selection.Select(buttonUpgrade!.Object);
        });
    }

    public void Select()
    {
        // Focus goes to the row's button; the event is raised even if this skill was selected
        // already.
        Selection.Select(button.OrNull()?.Object);
        Selected?.Invoke(this);
    }

    public void Mark(bool isMarked) => image.color = isMarked ? SkillsView.Chosen : colorButtonBackup;
}
