namespace Engine.Rendering;

/// <summary>Draws a mesh that bends with a skeleton. Several of them can share one: body, hair, clothes.</summary>
public sealed class SkinnedMeshRenderer : Renderer
{
    [Authored]
    public Mesh? mesh { get; set { field = value; Changed(); } }

    /// <summary>In the order of the mesh's bind poses. Replace the array to hang the mesh on another skeleton.</summary>
    public SceneObject[] bones = [];

    /// <summary>How far the body can reach from its bones, in metres: hair, skirts, feet.</summary>
    public float reach = 0.35f;

    internal int BoneCount => Math.Min(bones.Length, mesh!.BindPoses.Length);

    /// <summary>The bones in the last picture for which they were written, kept for whoever draws.</summary>
    internal (int Picture, uint Buffer, int At) Drawn { get; set; }

    /// <summary>Writes three rows a bone, from the mesh's space into the world.</summary>
    internal void WriteBones(Span<Vector4> rows)
    {
        for (var i = 0; i < rows.Length / 3; i++)
        {
            // A bone that is gone pulls its part of the mesh into the object's own place.
            var pose = mesh!.BindPoses[i] * (bones[i].Exists() ? bones[i].Transform : Transform).LocalToWorld;
            rows[i * 3] = new(pose.M11, pose.M21, pose.M31, pose.M41);
            rows[i * 3 + 1] = new(pose.M12, pose.M22, pose.M32, pose.M42);
            rows[i * 3 + 2] = new(pose.M13, pose.M23, pose.M33, pose.M43);
        }
    }

    public override Bounds Bounds
    {
        get
        {
            var bounds = Bounds.Empty;
            foreach (var bone in bones)
                if (bone.Exists())
                    bounds = bounds.With(bone.Transform.Position);
            return bounds.IsEmpty ? new(Transform.Position, Transform.Position) : bounds.Grown(reach);
        }
    }
}
