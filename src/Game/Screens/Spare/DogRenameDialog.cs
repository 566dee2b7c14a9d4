namespace App.GUI;

/// <summary>A dog's name as a panel of a scene, for whoever opens it himself.</summary>
public sealed class DogRenameDialog : Component
{
    public Button? buttonBack;
    public InputField inputField = null!;

    /// <param name="closed">Is told what has been typed.</param>
    public void Initialize(Action<string> closed) => buttonBack.AddClickListener(() =>
    {
        closed(inputField.text);
        Object.Active = false;
    });

    public void Show(string name)
    {
        inputField.text = name;
        Object.Active = true;
        Selection.Select(inputField.Object);
    }
}
