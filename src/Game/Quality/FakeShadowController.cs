namespace App.Core;

/// <summary>
/// Lays a round shadow on the ground below, fainter the higher its owner is. Where the sun throws real ones it stays away.
/// </summary>
public sealed class FakeShadowController : Component
{
    const float Reach = 1;

    public Transform shadow = null!;
    public MeshRenderer shadowRenderer = null!;
    public float groundOffset;
    public int mask = Layers.Seen;

    readonly MaterialOverrides look = new();

    protected override void OnFirstFrame() => shadowRenderer.Overrides = look;

    protected override void OnPhysicsStep()
    {
        var strength = 0f;
        if ((QualitySettings.ShadowDistance == 0 || !Light.IsSunny)
            && PhysicsQuery.Ray(Transform.Position, -Transform.Up, out var hit, Reach, mask))
        {
            strength = Reach - hit.Distance;
            shadow.Position = hit.Point + hit.Normal * groundOffset;
        }
        shadowRenderer.Enabled = strength > 0;
        look.color = Color.White with { A = strength };
    }
}
