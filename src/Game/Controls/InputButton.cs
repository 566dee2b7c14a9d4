namespace App.Core;

/// <summary>One button of the game, whether a finger, a key or the mouse presses it.</summary>
public sealed class InputButton(string buttonName, string inputName)
{
    // Until a scene brings its controls, nobody can press it.
    ButtonHandler buttonHandler = new();

    /// <summary>The on-screen buttons that press it; empty for one that only keys have.</summary>
    public string ButtonName { get; set; } = buttonName;

    /// <summary>The named key that presses it when the game is played with keys only; empty for one that has none.</summary>
    public string InputName { get; set; } = inputName;

    /// <summary>Went down in this frame or, when asked from one, in this physics step.</summary>
    public bool IsDown => InputUtils.HasCursorControl ? InputUtils.GetButtonDown(InputName) : buttonHandler.PressedDown();

    /// <summary>Its key went down during play, though the button may not be on the screen.</summary>
    public bool IsAskedFor => IsDown || !InputUtils.GetIsGamePaused() && ButtonKeys.Pressed(ButtonName);

    /// <summary>Is held. A key that is <see cref="Input.Pressed"/> has only just gone down.</summary>
    public bool IsPressed => InputUtils.HasCursorControl ? InputUtils.GetButton(InputName) : buttonHandler.Pressed();

    /// <summary>The player can press it now: it is on the screen.</summary>
    public bool IsOffered => InputUtils.HasCursorControl || buttonHandler.IsShown;

    public void Initialize(InputContainer container) => buttonHandler = container.GetButtonHandler(ButtonName);
}
