namespace App.Player.PlayerActionResolvers;

/// <summary>A box in which the hero stays where he is and nobody fights, while it is active.</summary>
public sealed class PlayerActionZone : Component
{
    /// <summary>About the zone's own place.</summary>
    public Bounds m_Bounds;

    public void Activate() { } // open

    public void Deactivate() { } // open
}
