namespace Engine.Ui;

/// <summary>How a control looks to the player; later ones win over earlier ones.</summary>
public enum ControlState
{
    Normal,


    /// <summary>Under the pointer.</summary>
    Highlighted,

    /// <summary>The last one pressed, or the one that takes the typing.</summary>
    Selected,
    Pressed,
    Disabled,
}
