namespace App.Minigames.HairDressing;

/// <summary>What a customer of the salon is doing.</summary>
public enum ActionState
{
    /// <summary>On the way to the chair, or out again.</summary>
    Moving = 0,

    /// <summary>In the chair, with a wish.</summary>
    Waiting = 1,
    Cutting = 2,
}
