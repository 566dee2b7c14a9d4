namespace App.Core;

/// <summary>
/// Lays a round shadow on the ground below, fainter the higher its owner is. Where the sun throws real ones it stays away, or is only
/// a hint near by: whoever stands in the shade of a house throws no other.
/// </summary>
public sealed class FakeShadowController : Component
{
    const float Reach = 1;

    /// <summary>Metres from the camera to where a hint is still seen.</summary>
    const float Near = 30;

    public Transform shadow = null!;
    public MeshRenderer shadowRenderer = null!;
    public float groundOffset;
    public int mask = Layers.Seen;

    /// <summary>Share of it that stays where the sun throws shadows.</summary>
    public float besideSun;

    readonly MaterialOverrides look = new();

    bool IsNear => besideSun > 0 && Camera.Main.OrNull() is { } eye
        && Vector3.DistanceSquared(eye.Transform.Position, Transform.Position) < Near * Near;

    protected override void OnFirstFrame() => shadowRenderer.Overrides = look;

    protected override void OnPhysicsStep()
    {
        var strength = 0f;
        var share = QualitySettings.ShadowDistance == 0 || !Light.IsSunny ? 1 : IsNear ? besideSun : 0;
        if (share > 0 && PhysicsQuery.Ray(Transform.Position, -Transform.Up, out var hit, Reach, mask))
        {
            strength = (Reach - hit.Distance) * share;
            shadow.Position = hit.Point + hit.Normal * groundOffset;
        }
        shadowRenderer.Enabled = strength > 0;
        look.color = Color.White with { A = strength };
    }
}
