namespace App.Core;

/// <summary>A simple piece of ground for the distance; near by, the real one lies in its place.</summary>
public sealed class LODGround : Component
{
    /// <summary>Metres from its centre, on the level.</summary>
    public float dist_near = 600;
    public float dist_far = 2_000_000;

    MeshRenderer ground = null!;
    Vector3 center;

    protected override void OnFirstFrame()
    {
        ground = Find<MeshRenderer>()!;
        center = Maths.Flat(ground.Bounds.Center);
    }

    protected override void OnFrame()
    {
        if (!Camera.Main.Exists())
            return;
        var distance = Vector3.Distance(center, Maths.Flat(Camera.Main.Transform.Position));
        ground.Enabled = distance >= dist_near && distance < dist_far;
    }
}
