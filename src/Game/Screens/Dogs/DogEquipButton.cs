/*
 * Passes itself to Click, so that one handler can tell several buttons apart.
 */
namespace App.GUI;

/// <summary>One place beside the hero.</summary>
public sealed class DogEquipButton : Component
{
    const string DescriptionName = "TextDescription";

    Label? description;

    public Action<DogEquipButton>? Click { get; set; }

    public string Description
    {
        get => Text.OrNull()?.text ?? "";
        set => Text.OrNull()?.text = value;
    }

    /// <summary>
    /// Searched by name on first use, then kept while it exists. Without such a label, Description
    /// reads as empty and ignores writes.
    /// </summary>
    Label? Text => description.Exists() ? description
        : description = FindAllBelow<Label>(includeInactive: true).Find(static label => label.Object.Name == DescriptionName);

    protected override void OnCreated() => Find<Button>().AddClickListener(() => Click?.Invoke(this));
}
