namespace App.Player;

/// <summary>Shows one hero after the other, to choose from.</summary>
public sealed class PlayerSwitch : Component
{
    public SceneObject[] players = [];

    public int currentIndex { get; private set; } // open

    public void MoveLeft() { } // open

    public void MoveRight() { } // open

    public void SaveCurrent() { } // open

    public void Revert() { } // open
}
