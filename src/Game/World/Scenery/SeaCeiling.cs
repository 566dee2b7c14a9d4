namespace App.Scenery;

/// <summary>
/// The surface as divers see it: light above them, and dark as the deep towards the horizon. It stays above the eye, and its mesh is made
/// for an eye one metre below it.
/// </summary>
[CreationOrder(WakeOrder.Cameras + 1)]
public sealed class SeaCeiling : Component
{
    /// <summary>Its height in the world.</summary>
    public float surface;

    /// <summary>Metres that one picture of the waves covers.</summary>
    public float pictureWidth = 13;

    /// <summary>In pictures each second.</summary>
    public Vector2 drift = new(0.013f, 0.021f);

    /// <summary>Metres: so close to the surface the eye would be in it.</summary>
    const float Closest = 0.15f;

    /// <summary>What shines through in the darkest night.</summary>
    const float Starlight = 0.12f;

    MeshRenderer renderer = null!;

    protected override void OnCreated() => renderer = Find<MeshRenderer>()!;

    protected override void OnLateFrame()
    {
        var eye = Camera.Main.Exists() ? Camera.Main.Transform.Position : Vector3.Zero;
        renderer.Enabled = WaterManager.IsInsideWater(eye) && !WaterManager.IsInsideUnderwaterBlocker(eye);
        if (!renderer.Enabled)
            return;
        var depth = MathF.Max(Closest, surface - eye.Y);
        Transform.Position = eye with { Y = surface };
        Transform.LocalScale = new(depth, 1, depth);
        var shift = new Vector2(eye.X, eye.Z) / pictureWidth + drift * Time.Now;
        renderer.material!.textureScale = new(depth / pictureWidth);
        renderer.material.textureOffset = new(shift.X % 1, shift.Y % 1);
        renderer.material.color = Color.White.Darker(1 - MathF.Max(Starlight, Sky.Current.Daylight));
    }
}
