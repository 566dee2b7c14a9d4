namespace App.AI;

/// <summary>
/// Takes people and vehicles out of the world when the player has left them behind, and bodies after a while. Switch it off
/// to keep something.
/// </summary>
public sealed class DestroyGameObject : Component
{
    public bool human;
    public bool vehicle;

    /// <summary>Metres from the player.</summary>
    public float clearDistance = 100;
}
