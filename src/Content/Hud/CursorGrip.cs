namespace Content.Hud;

/// <summary>
/// Holds the mouse while the player steers, so that it looks around. Escape lets it go, and it can press what is on the screen;
/// a click into the world catches it again.
/// </summary>
[CreationOrder(WakeOrder.Controls - 1)]
sealed class CursorGrip : Component
{
    protected override void OnEnabled() => Input.CursorCaptured = true;

    protected override void OnFrame()
    {
        if (Input.Pressed(Key.Escape))
            Input.CursorCaptured = false;
        else if (Input.Pressed(Key.MouseLeft) && pad.Touched())
            Input.CursorCaptured = true;
    }

    protected override void OnDisabled() => Input.CursorCaptured = false;

    protected override void OnCreated() => pad = FindBelow<ScreenPad>()!;

    ScreenPad pad = null!;
}
