namespace Engine.Ui;

/// <summary>How a control looks to the player; later ones win over earlier ones.</summary>
public enum ControlState
{
    Normal,

    /// <summary>Chosen, but the pointer is elsewhere.</summary>
    Selected,

    /// <summary>Under the pointer.</summary>
    Highlighted,
    Pressed,
    Disabled,
}
