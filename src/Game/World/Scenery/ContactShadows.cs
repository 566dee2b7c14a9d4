namespace App.Scenery;

/// <summary>
/// Darkens the floor below everything solid that stands on it, all in one drawing. It keeps things on the ground where the light
/// throws no shadows.
/// </summary>
public sealed class ContactShadows : Component
{
    /// <summary>How far the darkness reaches beyond a thing, in metres, and how deep it is.</summary>
    const float Reach = 0.28f, Depth = 0.5f;

    /// <summary>What is lower lies on something else.</summary>
    const float Lowest = 0.3f;

    static readonly Material dark = new() { Name = "Contact shadow", color = Color.Black, blend = BlendMode.Transparent,
        decal = true, queue = 8 };

    protected override void OnFirstFrame()
    {
        var patches = new MeshBuilder();
        foreach (var box in World.FindAll<BoxCollider>())
            if (Stands(box) && box.size.Y > Lowest)
                Add(patches, box.Transform, box.center, new(box.size.X / 2, 0, box.size.Z / 2));
        foreach (var capsule in World.FindAll<CapsuleCollider>())
            if (Stands(capsule))
                Add(patches, capsule.Transform, capsule.center, new(capsule.radius * 0.5f, 0, capsule.radius * 0.5f));
        var shadows = Object.Add<MeshRenderer>();
        (shadows.mesh, shadows.material, shadows.castsShadow) = (patches.Build("Contact shadows"), dark, false);
    }

    /// <summary>Whoever walks about has a shadow that comes along.</summary>
    static bool Stands(Collider thing) =>
        !thing.isTrigger && thing.Object.Layer is Layers.Default or Layers.Climbable or Layers.Enemy && !thing.FindAbove<Body>().Exists();

    /// <summary>Dark in the middle, gone at the edge.</summary>
    static void Add(MeshBuilder into, Transform thing, Vector3 center, Vector3 half)
    {
        var first = into.VertexCount;
        for (var z = -2; z <= 2; z++)
            for (var x = -2; x <= 2; x++)
            {
                if (x == 0 || z == 0)
                    continue;
                var isEdge = Math.Abs(x) == 2 || Math.Abs(z) == 2;
                var corner = new Vector3(Math.Sign(x) * (half.X + (Math.Abs(x) == 2 ? Reach : 0)), 0,
                    Math.Sign(z) * (half.Z + (Math.Abs(z) == 2 ? Reach : 0)));
                into.Color = Color.White with { A = isEdge ? 0 : Depth };
                into.Vertex(thing.TransformPoint(center with { Y = 0 } + corner) + Vector3.UnitY * 0.025f, Vector3.UnitY);
            }
        // Four corners in each of the four rows.
        for (var corner = first; corner < first + 11; corner++)
            if ((corner - first) % 4 != 3)
                into.Face(corner, corner + 4, corner + 5).Face(corner, corner + 5, corner + 1);
    }
}
