namespace Engine.Rendering;

/// <summary>Draws a mesh where its object stands.</summary>
public sealed class MeshRenderer : Renderer
{
    int boundsVersion = -1;
    Mesh? boundsMesh;
    int boundsMeshVersion;
    Bounds bounds;

    [Authored]
    public Mesh? mesh { get; set { field = value; Changed(); } }

    /// <summary>
    /// Never moves: it is merged with its neighbours into few large pieces. Moving it all the same costs their rebuild.
    /// </summary>
    [Authored]
    public bool isStatic { get; set { field = value; Changed(); } }

    /// <summary>Since its bounds were read last.</summary>
    internal bool HasMoved => boundsVersion != Transform.Version;

    /// <summary>Place in the list of static renderers, or -1.</summary>
    internal int StaticIndex { get; set; } = -1;

    /// <summary>The merged blocks that hold its parts.</summary>
    internal List<(StaticBlock Block, int Index)> StaticPlaces => field ??= [];

    public override Bounds Bounds
    {
        get
        {
            if (boundsVersion == Transform.Version && boundsMesh == mesh && boundsMeshVersion == mesh?.Version)
                return bounds;
            // Read first: the version only rises again once the pose was looked at.
            var pose = Transform.LocalToWorld;
            (boundsVersion, boundsMesh, boundsMeshVersion) = (Transform.Version, mesh, mesh?.Version ?? 0);
            return bounds = mesh is null ? new(pose.Translation, pose.Translation) : mesh.Bounds.Transformed(pose);
        }
    }

    private protected override void Changed()
    {
        if (IsOn && (isStatic || MoverIndex < 0))
            RenderWorld.Reconsider(this);
    }
}
