namespace Engine.Animation;

/// <summary>
/// A movement of a thing with rigid parts: doors, claws, wings. Tracks name child objects and say how they stand against their
/// rest, over time (0 to 1).
/// <code>
/// new PartClip("OpenLid", 0.8f) { Tracks = { ["Lid"] = { { 0, PartPose.Rest }, { 1, PartPose.Turned(-110) } } } }
/// </code>
/// </summary>
public sealed class PartClip(string name, float length) : AnimationClip(name, length)
{
    public PartTracks Tracks { get; } = new();

    internal override IEnumerable<string> Parts => Tracks.Names;

    private protected override ClipFrames Bake()
    {
        int[] parts = [.. Parts.Select(AnimatedParts.NumberOf)];
        var frames = new ClipFrames(ClipFrames.CountFor(Length), parts, parts, Tracks.Resize ? parts : []);
        for (var i = 0; i < frames.Count; i++)
        {
            var part = 0;
            foreach (var name in Parts)
            {
                var at = i * parts.Length + part++;
                var (move, turn, size) = Tracks[name].At((float)i / (frames.Count - 1));
                frames.Turns[at] = turn;
                frames.Moves[at] = move;
                if (Tracks.Resize)
                    frames.Scales[at] = size - Vector3.One;
            }
        }
        frames.Finish();
        return frames;
    }
}
