namespace App.Player.PlayerActionResolvers;

/// <summary>A box in which the hero stays where he is and nobody fights, while it is active.</summary>
public sealed class PlayerActionZone : Component
{
    /// <summary>About the zone's own place.</summary>
    public Bounds m_Bounds;

    PlayerActionShoppingResolver? resolver;
    bool isActive;

    protected override void OnFirstFrame() => m_Bounds = new(m_Bounds.Min + Transform.Position, m_Bounds.Max + Transform.Position);

    public void Activate()
    {
        resolver ??= new();
        resolver.Initialize(ServiceLocator.GetPlayerModel(), m_Bounds);
        resolver.Activate();
        isActive = true;
    }

    public void Deactivate()
    {
        if (!isActive)
            return;
        resolver!.Deactivate();
        isActive = false;
    }

    protected override void OnFrame()
    {
        if (isActive)
            resolver!.Update(Time.Now);
    }
}
