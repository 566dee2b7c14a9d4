namespace Content.Places.AirTracks.Courses;

/// <summary>A stunt track as a designer writes it.</summary>
/// <param name="Start">On the edge of the car park.</param>
/// <param name="Yaw">Degrees: the way in which it leaves the car park.</param>
/// <param name="Width">Of the road, in metres.</param>
sealed record Track(string Name, Color Color, Vector3 Start, float Yaw, float Width, Stretch[] Stretches)
{
    public List<(Stretch Stretch, List<Slice> Slices)> Course { get; } = Courses.Course.Lay(Start, Yaw, Width, Stretches);
}
