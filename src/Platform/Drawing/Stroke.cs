namespace Platform.Drawing;

/// <summary>One part of one moving thing in one material.</summary>
internal readonly record struct Stroke(Renderer Renderer, Mesh Mesh, Submesh Part, Look Look, SurfaceTraits Traits)
{
    /// <summary>
    /// The graphics card can draw both in one go, each in its own pose and colour. A spot of paint lies elsewhere on each thing, and
    /// bones bend each in its own way, so those are drawn one by one.
    /// </summary>
    public bool JoinsWith(in Stroke other) =>
        Look.Surface is not { spot: not null } && Renderer is MeshRenderer && other.Renderer is MeshRenderer
        && Mesh == other.Mesh && Part == other.Part && Traits == other.Traits && Look.JoinsWith(other.Look);
}
