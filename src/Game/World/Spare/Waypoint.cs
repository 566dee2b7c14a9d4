namespace App.Showpieces;

/// <summary>A mark for designers, which players don't see.</summary>
public sealed class Waypoint : Component
{
    protected override void OnFirstFrame() => Find<Renderer>().OrNull()?.Enabled = false;
}
