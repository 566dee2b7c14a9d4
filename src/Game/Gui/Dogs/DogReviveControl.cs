/*
 * Shows a dog in one of three states by switching three parts on and off, and passes the dog's ID
 * to the callback given to Initialize when the button is clicked. Clean empties ID and name and
 * falls back to Unavailable.
 */
namespace App.GUI.Controls;

/// <summary>A dead dog that a video may bring back.</summary>
public sealed class DogReviveControl : Component
{
    public SceneObject? unavailableObject;
    public Button? button;
    public Label? textRevived, textName;

    Action<string>? click;

    public enum State
    {
        Unavailable = 0,
        Available = 1,
        Revived = 2,
    }

    public string ID { get; set; } = "";

    public string Name
    {
        get => textName.OrNull()?.text ?? "";
        set => textName.OrNull()?.text = value;
    }

    public State CurrentState
    {
        get;
        set
        {
            field = value;
            textRevived.SetActiveSafe(value == State.Revived);
            unavailableObject.SetActiveSafe(value == State.Unavailable);
            button.SetActiveSafe(value == State.Available);
        }
    }

    /// <param name="click">Is told the dog's <see cref="ID"/>.</param>
    public void Initialize(Action<string> click)
    {
        this.click = click;
        // Field and ID are read at the click, so an ID set after Initialize is the one reported.
        button.AddClickListener(() => this.click?.Invoke(ID));
    }

    public void Clean() => (ID, Name, CurrentState) = ("", "", State.Unavailable);
}
