namespace App.GUI.InputHandling;

/// <summary>Anything that acts as one on-screen button.</summary>
public interface IButton
{
    bool Pressed();

    /// <summary>Went down in this frame, or in this physics step when asked from one.</summary>
    bool PressedDown();

    bool PressedUp();
}
