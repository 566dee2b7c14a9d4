using Engine.Rendering;

namespace Game.Tests.Player.Cameras;

/// <summary>
/// Tells when the main camera sees the inside of something: close before it, a face turns its back that is only drawn from its
/// other side.
/// </summary>
sealed class InsideWatch
{
    /// <summary>Metres from the eye. Whoever is inside a larger thing is inside its collider as well.</summary>
    const float Reach = 2.5f;

    /// <summary>Metres, and frames after which it looks again for what stands around.</summary>
    const float Surroundings = 25;
    const int Freshness = 25;

    /// <summary>Metres in which small things thin out.</summary>
    const float Thinned = 0.6f;

    readonly List<MeshRenderer> around = [];
    readonly Collider[] touched = new Collider[8];
    int age = Freshness;
    Vector3 middle;

    /// <summary>What it sees from within, if anything.</summary>
    public string? Find()
    {
        var camera = Camera.Main!;
        var eye = camera.Transform.Position;
        const int Vehicles = 1 << Layers.Impact, Things = Layers.Seen & ~(1 << Layers.Player | 1 << Layers.Enemy);
        // The wall at the hero's back is left out, and behind it one may see the back of what hangs there.
        var isBehindWall = camera.Cut is { } cut && (cut.First != default || cut.Second != default);
        if (PhysicsQuery.OverlapSphere(eye, 0.05f, touched, isBehindWall ? Vehicles : Things, Triggers.Ignore) > 0)
            return $"in '{touched[0].Object.Name}'";
        if (isBehindWall)
            return null;
        if (++age > Freshness || Vector3.Distance(eye, middle) > Surroundings / 2)
            LookAround(eye);
        for (var x = -0.9f; x < 1; x += 0.45f)
            for (var y = -0.8f; y < 1; y += 0.8f)
                if (SeenFromWithin(camera.ScreenRay(new((x + 1) / 2 * Screen.Width, (y + 1) / 2 * Screen.Height))) is { } thing)
                    return thing;
        return null;
    }

    void LookAround(Vector3 eye)
    {
        (age, middle) = (0, eye);
        around.Clear();
        foreach (var renderer in World.FindAll<MeshRenderer>())
            if (renderer.IsActiveAndEnabled && renderer.mesh is not null && renderer.Bounds.Distance(eye) < Surroundings
                && !Array.Exists(renderer.materials, static material => material.doubleSided && material.blend == BlendMode.Opaque))
                around.Add(renderer);
    }

    string? SeenFromWithin(in Ray sight)
    {
        var (front, back, thing) = (Reach, Reach, default(MeshRenderer));
        var stretch = Bounds.Of([sight.Origin, sight.At(Reach)]);
        foreach (var renderer in around)
        {
            if (!renderer.Exists() || renderer.DetailRange.From > 0 || !renderer.Bounds.Overlaps(stretch))
                continue;
            Matrix4x4.Invert(renderer.Transform.LocalToWorld, out var toLocal);
            var (from, way) = (Vector3.Transform(sight.Origin, toLocal), Vector3.TransformNormal(sight.Direction, toLocal));
            var isGlass = renderer.material?.blend is not BlendMode.Opaque;
            var (points, corners) = (renderer.mesh!.Positions, renderer.mesh.Indices);
            for (var i = 0; i < corners.Length; i += 3)
                if (Meets(from, way, points[corners[i]], points[corners[i + 1]], points[corners[i + 2]], out var distance, out var isBack)
                    && (isGlass || !GivesWay(renderer.mesh, corners[i], isBack ? 0 : distance)))
                    // Behind a window one may see the back of things.
                    if (!isBack || isGlass)
                        front = MathF.Min(front, distance);
                    else if (distance < back)
                        (back, thing) = (distance, renderer);
        }
        // Where two things touch, the face of one hides the back of the other.
        return back < front - 0.02f
            ? $"{Path(thing!.Object)} from {back:0.00} m, there at {thing.Transform.InverseTransformPoint(sight.At(back)):0.00}" : null;
    }

    /// <summary>Leaves and small things, which open before the eye.</summary>
    static bool GivesWay(Mesh mesh, int corner, float distance) => corner < mesh.Colors.Length
        && mesh.Colors[corner].A is < 0.99f and var cover && (cover > (Color.Yields + Color.Vanishes) / 2 || distance < Thinned);

    static string Path(SceneObject thing) => thing.Parent.Exists() ? $"{thing.Parent.Name}/{thing.Name}" : thing.Name;

    static bool Meets(Vector3 from, Vector3 way, Vector3 a, Vector3 b, Vector3 c, out float distance, out bool isBack)
    {
        var (ab, ac) = (b - a, c - a);
        var across = Vector3.Cross(way, ac);
        var size = Vector3.Dot(ab, across);
        (isBack, distance) = (size < 0, 0);
        if (MathF.Abs(size) < 1e-9f)
            return false;
        var (offset, scale) = (from - a, 1 / size);
        var u = Vector3.Dot(offset, across) * scale;
        if (u is < 0 or > 1)
            return false;
        var other = Vector3.Cross(offset, ab);
        var v = Vector3.Dot(way, other) * scale;
        distance = Vector3.Dot(ac, other) * scale;
        return v >= 0 && u + v <= 1 && distance > 0.1f;
    }
}
