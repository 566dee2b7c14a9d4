namespace Engine.Rendering;

/// <summary>Simpler forms of a mesh for things that are far away, worked out in the background when first asked for.</summary>
internal sealed class DistantCopies(Mesh mesh)
{
    /// <summary>In metres. Each copy is shown from twice the distance of the one before, with twice the error.</summary>
    public const float Nearest = 20;

    /// <summary>In metres; about half a pixel at that distance.</summary>
    const float NearestError = 0.02f;
    const int Count = 3;

    /// <summary>Whoever dives for the first time sees so much that is new that work on all of it at once would stop the picture.</summary>
    static readonly TaskScheduler aside =
        new ConcurrentExclusiveSchedulerPair(TaskScheduler.Default, Math.Max(1, Environment.ProcessorCount / 4)).ConcurrentScheduler;

    readonly Task<Mesh[]> copies = Task.Factory.StartNew(() =>
        Enumerable.Range(0, Count).Select(copy => MeshThinning.Thin(mesh, NearestError * (1 << copy))).ToArray(),
        CancellationToken.None, TaskCreationOptions.DenyChildAttach, aside);

    /// <summary>Null as long as they are being made.</summary>
    public Mesh? SeenFrom(float distance) =>
        copies.IsCompletedSuccessfully ? copies.Result[Math.Clamp((int)MathF.Log2(distance / Nearest), 0, Count - 1)] : null;
}
