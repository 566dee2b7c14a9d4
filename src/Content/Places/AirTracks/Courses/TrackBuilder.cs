namespace Content.Places.AirTracks.Courses;

/// <summary>
/// Puts up a track: the road, its gates in driving order, and the places where cars are put back, each right behind the gate
/// that it belongs to. The spline on it leads along the middle of the road, over gaps too, for cameras and drivers.
/// </summary>
static class TrackBuilder
{
    /// <summary>Metres between two points of the spline.</summary>
    const float PointDistance = 5;

    public static SceneObject Build(Track track)
    {
        var place = new SceneObject($"Track {track.Name}")
        {
            Layer = Layers.Ground,
            Components = { new Spline { points = [.. Middle(track).Select(place => new SplinePoint(place))] } },
        };
        place.Children.Add(new SceneObject("Track spawn point").On(track.Course[0].Slices[0]));
        var checkpoints = 0;
        foreach (var (stretch, slices) in track.Course)
        {
            place.Children.Add(Roadway.Build(stretch, slices, track.Color));
            var middle = slices[slices.Count / 2];
            if (stretch.Landmark == Landmark.Ferry)
                place.Children.Add(Ferry.Build(track, stretch.Gap.Z).On(slices[0]));
            else if (stretch.Landmark != Landmark.None)
                place.Children.Add(Gates.Build(track, stretch.Landmark,
                    stretch.Landmark == Landmark.Start ? "Start line" : $"Checkpoint {++checkpoints}").On(middle));
        }
        return place;
    }

    static IEnumerable<Vector3> Middle(Track track)
    {
        var last = float.MinValue;
        foreach (var slice in track.Course.SelectMany(part => part.Slices))
            if (slice.Distance - last >= PointDistance)
            {
                last = slice.Distance;
                yield return slice.Position;
            }
    }

    static SceneObject On(this SceneObject thing, Slice slice)
    {
        thing.Transform.SetLocalPose(slice.Position, slice.Heading);
        return thing;
    }
}
