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

    /// <summary>What it lies under, if that can be elsewhere than the owner: who falls leaves his place.</summary>
    public Transform? body;
    public int mask = Layers.Seen;

    /// <summary>Share of it that stays where the sun throws shadows.</summary>
    public float besideSun;

    readonly MaterialOverrides look = new();

    bool IsNear => besideSun > 0 && Camera.Main.OrNull() is { } eye
        && Vector3.DistanceSquared(eye.Transform.Position, Transform.Position) < Near * Near;

    Vector3 Middle => body.Exists() ? body.Position with { Y = MathF.Min(body.Position.Y, Transform.Position.Y) } : Transform.Position;

    protected override void OnFirstFrame() => shadowRenderer.Overrides = look;

    protected override void OnPhysicsStep()
    {
        var strength = 0f;
        var share = QualitySettings.ShadowDistance == 0 || !Light.IsSunny ? 1 : IsNear ? besideSun : 0;
        if (share > 0 && PhysicsQuery.Ray(Middle, -Transform.Up, out var hit, Reach, mask))
        {
            strength = (Reach - hit.Distance) * share;
            shadow.Position = hit.Point + hit.Normal * groundOffset;
        }
        shadowRenderer.Enabled = strength > 0;
        look.color = Color.White with { A = strength };
    }
}
