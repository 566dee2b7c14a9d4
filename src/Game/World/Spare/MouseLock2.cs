/*
 * Hides the cursor anew each frame, so showing it elsewhere doesn't last.
 */
namespace App.Showpieces;

/// <summary>Hides the cursor.</summary>
public sealed class MouseLock2 : Component
{
    protected override void OnFrame() => Input.CursorVisible = false;
}
