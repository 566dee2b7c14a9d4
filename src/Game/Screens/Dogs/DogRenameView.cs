/*
 * Puts the name it is given into the input field and, on a click of the close button, hands the
 * field's text to Close.
 */
namespace App.GUI;

/// <summary>What the dog is to be called.</summary>
public sealed class DogRenameView : BaseView
{
    public readonly StringVar initialName = new();

    public Button? closeButton;
    public InputField inputField = null!;

    /// <summary>With what was typed.</summary>
    public Action<string>? Close { get; set; }

    public override PanelType GetViewType() => PanelType.DogRename;

    public override bool IsGameplayView() => true;

    protected override void OnInitialize()
    {
        closeButton.AddClickListener(() => Close?.Invoke(inputField.text));
        // A null name becomes an empty text in the field.
        Bind(initialName, name => inputField.text = name ?? "");
    }
}
