namespace App.Scenery;

/// <summary>Moves the picture on its surface along: flowing colours, turning reels.</summary>
public sealed class DriftingPicture : Component
{
    /// <summary>In parts of the picture.</summary>
    public Vector2 perSecond;

    readonly MaterialOverrides shift = new();
    Vector2 offset;

    protected override void OnCreated() => Find<MeshRenderer>()!.Overrides = shift;

    protected override void OnFrame()
    {
        offset += perSecond * Time.Delta;
        offset = new(offset.X % 1, offset.Y % 1);
        shift.textureOffset = offset;
    }
}
