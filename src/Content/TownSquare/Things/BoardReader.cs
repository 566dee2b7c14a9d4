using Content.TownSquare.Screens;

namespace Content.TownSquare.Things;

/// <summary>Opens the panel for a player who stands before the board and presses the key.</summary>
sealed class BoardReader : Component
{
    /// <summary>Seconds: the trigger tells of him in every physics step, and not every frame has one.</summary>
    const float Recently = 0.1f;

    float readAt = float.NegativeInfinity;

    protected override void OnTriggerStay(Contact contact)
    {
        if (contact.OtherBody.Exists() && contact.OtherBody.Object.Tag == Tags.Player)
            readAt = Time.PhysicsNow;
    }

    protected override void OnFrame()
    {
        if (Time.PhysicsNow - readAt < Recently && Input.Pressed("Interact"))
            World.Find<PanelSwitch>()!.IsOpen = true;
    }
}
