using Content.Money;

namespace Content.Places.AirTracks.Courses;

/// <summary>A stunt track as a designer writes it.</summary>
/// <param name="TextID">Of its name, under which the player's progress is saved, too.</param>
/// <param name="Start">On the edge of the car park.</param>
/// <param name="Yaw">Degrees: the way in which it leaves the car park.</param>
/// <param name="Width">Of the road, in metres.</param>
sealed record Track(string Name, int TextID, Color Color, Vector3 Start, float Yaw, float Width, Stretch[] Stretches)
{
    /// <summary>In metres, on any track.</summary>
    public const float StartWidth = 14;

    public bool IsForMonsterTruck { get; init; }

    /// <summary>Cash and experience for whoever reaches the finish.</summary>
    public int Money => Economy.RewardOf(Name);
    public int Experience { get; init; } = 260;

    public List<(Stretch Stretch, List<Slice> Slices)> Course { get; } = Courses.Course.Lay(Start, Yaw, StartWidth, Width, Stretches);
}
