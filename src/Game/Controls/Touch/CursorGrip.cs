namespace App.GUI.InputHandling;

/// <summary>
/// Holds the mouse while the player steers, so that it looks around. The key for the pause lets it go, and it can press what is on the
/// screen; a click into the world catches it again.
/// </summary>
[CreationOrder(WakeOrder.Controls - 1)]
public sealed class CursorGrip : Component
{
    ScreenPad pad = null!;
    bool isWaiting;

    protected override void OnCreated() => pad = FindBelow<ScreenPad>()!;

    /// <summary>At once: let go between two screens, the mouse would jump and swing the view around.</summary>
    protected override void OnEnabled() => (Input.CursorCaptured, isWaiting) = (!LoadingScreen.CoversWorld, true);

    protected override void OnFrame()
    {
        // The guide on the loading screen can still be leafed through.
        if (Input.Pressed("Pause"))
            Input.CursorCaptured = false;
        else if (Input.Pressed(Key.MouseLeft) && pad.Touched() || isWaiting && !LoadingScreen.CoversWorld)
            (Input.CursorCaptured, isWaiting) = (true, false);
    }

    protected override void OnDisabled() => Input.CursorCaptured = false;
}
