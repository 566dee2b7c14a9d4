namespace App.Player;

/// <summary>Stands on the hero and decides whether he obeys the player.</summary>
public sealed class PlayerController : Component
{
    /// <summary>Off in shops, at rest places and in menus.</summary>
    public bool controlled = true;
}
