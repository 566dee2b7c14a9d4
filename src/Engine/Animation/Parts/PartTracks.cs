namespace Engine.Animation;

/// <summary>The keyed parts of a thing by the name of their objects.</summary>
public sealed class PartTracks
{
    readonly Dictionary<string, PartTrack> tracks = [];

    internal IEnumerable<string> Names => tracks.Keys;

    internal bool Resize => tracks.Values.Any(track => track.Any(key => key.Pose.Size != Vector3.One));

    /// <summary>Made when first named.</summary>
    public PartTrack this[string name] => tracks.TryGetValue(name, out var track) ? track : tracks[name] = [];
}
