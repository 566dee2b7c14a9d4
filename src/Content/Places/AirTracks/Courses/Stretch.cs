namespace Content.Places.AirTracks.Courses;

/// <summary>One piece of a course. It begins level, whatever came before. <see cref="Stretches"/> has the words.</summary>
/// <param name="Length">Metres along the middle.</param>
/// <param name="Turn">How the road lies after a part of the way, 0 to 1, seen from the heading at the start.</param>
sealed record Stretch(string Name, float Length, Func<float, Quaternion> Turn)
{
    /// <summary>In metres from edge to edge, along the road's surface; as wide as the track without one.</summary>
    public float? Width { get; init; }

    /// <summary>Degrees by which the edges are rolled up: 180 is a half pipe.</summary>
    public float Curl { get; init; }

    /// <summary>The way to its start from the end of the stretch before: the gap that has to be jumped.</summary>
    public Vector3 Gap { get; init; }

    /// <summary>Ramps and landings catch the eye.</summary>
    public Color Road { get; init; } = Palette.Slate.Lighter(0.12f);

    /// <summary>What stands on it.</summary>
    public Landmark Landmark { get; init; }
}

enum Landmark
{
    None,
    Start,
    Checkpoint,
    Finish,
    Loop,

    /// <summary>A platform that carries cars over the gap.</summary>
    Ferry,
}
