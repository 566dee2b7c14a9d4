/*
 * Casts a ray along its owner's own down direction in each physics step and puts the shadow where
 * it hits.
 */
namespace App.Core;

/// <summary>Lays a round shadow on the ground below, fainter the higher its owner is.</summary>
public sealed class FakeShadowController : Component
{
    const float Reach = 1;

    public Transform shadow = null!;
    public MeshRenderer shadowRenderer = null!;
    public float groundOffset;
    public int mask = Layers.Seen;

    protected override void OnPhysicsStep()
    {
        var strength = 0f;
        if (PhysicsQuery.Ray(Transform.Position, -Transform.Up, out var hit, Reach, mask))
        {
            // A hit at distance 0.25 gives alpha 0.75; without a hit it stays 0 and the shadow
            // keeps its last place.
            strength = Reach - hit.Distance;
            shadow.Position = hit.Point + hit.Normal * groundOffset;
        }
        // Also true while there are no overrides yet, so the first step always writes a colour.
        if (shadowRenderer.Overrides?.color.A != strength)
            shadowRenderer.Overrides = new() { color = Color.White with { A = strength } };
    }
}
