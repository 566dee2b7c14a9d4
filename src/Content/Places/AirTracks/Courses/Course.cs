namespace Content.Places.AirTracks.Courses;

/// <summary>Stretches joined end to end, cut into slices that lie closer where the road bends more.</summary>
static class Course
{
    /// <summary>Metres between two looks at the bend, and at most between two slices.</summary>
    const float Step = 0.25f, Longest = 4;

    /// <summary>Degrees between two slices.</summary>
    const float MostBend = 4.5f;

    /// <summary>Metres over which the road changes its width and its curl.</summary>
    const float Blend = 12;

    /// <summary>The slices of each stretch. Neighbours share one, except over a gap.</summary>
    public static List<(Stretch Stretch, List<Slice> Slices)> Lay(
        Vector3 start, float yaw, float startWidth, float width, ReadOnlySpan<Stretch> stretches)
    {
        var course = new List<(Stretch, List<Slice>)>();
        var end = new Slice(start, Maths.Euler(0, yaw), 0, startWidth, 0);
        foreach (var stretch in stretches)
        {
            var slices = Cut(stretch, end, stretch.Width ?? width);
            course.Add((stretch, slices));
            end = slices[^1];
        }
        return course;
    }

    static List<Slice> Cut(Stretch stretch, Slice before, float width)
    {
        var heading = before.Heading;
        var isApart = stretch.Gap != Vector3.Zero;
        var place = before.Position + Vector3.Transform(stretch.Gap, heading);
        var steps = Math.Max(1, (int)MathF.Ceiling(stretch.Length / Step));
        var stride = stretch.Length / steps;
        var slices = new List<Slice> { At(0) };
        for (var step = 1; step <= steps; step++)
        {
            place += Vector3.Transform(Vector3.UnitZ, heading * stretch.Turn((step - 0.5f) / steps)) * stride;
            var slice = At(step);
            if (step == steps || slice.Distance - slices[^1].Distance > Longest - stride / 2
                || Maths.Angle(slice.Rotation, slices[^1].Rotation) > MostBend)
                slices.Add(slice);
        }
        return slices;

        Slice At(int step)
        {
            var blend = isApart ? 1 : Maths.SmoothStep(step * stride / MathF.Min(Blend, stretch.Length));
            return new(place, heading * stretch.Turn((float)step / steps), before.Distance + step * stride,
                Maths.Lerp(before.Width, width, blend), Maths.Lerp(before.Curl, stretch.Curl, blend));
        }
    }
}
