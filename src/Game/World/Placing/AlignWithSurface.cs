namespace KS;

/// <summary>Aligns one thing with the ground below the aligner.</summary>
public sealed class AlignWithSurface : SurfaceAligner
{
    public Transform transformToAlign = null!;

    public void Align() => AlignWithSurfacee(transformToAlign);

    public void AlignWithSurfacee(Transform child) => AlignBelow(Transform.Position, child);
}
