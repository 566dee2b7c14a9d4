using static Content.Things.Placing;

namespace Content.Places.AirTracks.Courses;

/// <summary>
/// Puts up a track: the road, its gates in driving order, and the places where cars are put back, each right behind the gate
/// that it belongs to. The spline on it leads along the middle of the road, over gaps too, for cameras and drivers.
/// </summary>
static class TrackBuilder
{
    /// <summary>Metres between two points of the spline.</summary>
    const float PointDistance = 5;

    /// <summary>Metres from the edge of the car park back to the middle of the line of cars.</summary>
    const float CarsBeforeStart = 15;

    /// <summary>Metres from the lowest road down to where falling ends, and how far off the road that counts.</summary>
    const float FallDepth = 8, FallReach = 60, FallThickness = 20;

    public static SceneObject Build(Track track)
    {
        var way = new Spline { points = [.. Middle(track).Select(place => new SplinePoint(place))] };
        var place = new SceneObject($"Track {track.Name}")
        {
            Layer = Layers.Ground,
            Components =
            {
                way,
                new TrackManager
                {
                    TrackNameTextID = track.TextID, IsMonsterTruckTrack = track.IsForMonsterTruck, MoneyReward = track.Money,
                    ExperienceReward = track.Experience,
                },
            },
            Children =
            {
                new SceneObject("Preview") { Components = { new TrackFlight { way = way, Loop = true, PlayOnEnable = false } } },
                new SceneObject("Track spawn point") { Components = { new SpawnPoint() }, Children = { WayBack().At(-9, 0, -3) } }
                    .At(CarsOf(track), track.Yaw),
                Fall(track), Pylons.Build(track),
            },
        };
        foreach (var (stretch, slices) in track.Course)
        {
            place.Children.Add(Roadway.Build(stretch, slices, track.Color));
            if (stretch.Landmark == Landmark.Ferry)
                place.Children.Add(Ferry.Build(track, stretch.Gap.Z).On(slices[0]));
            else if (stretch.Landmark == Landmark.Loop)
                place.Children.Add(LoopCamera(slices));
            else if (stretch.Landmark != Landmark.None)
                place.Children.Add(Gates.Build(track, stretch.Landmark).On(slices[slices.Count / 2]));
        }
        foreach (var road in Unbroken(track))
            place.Children.Add([Roadway.Surface(road), Roadway.Rails(road, way)]);
        return place;
    }

    /// <summary>Beside the cars, for whoever wants another track after all.</summary>
    static SceneObject WayBack() => new("Another track")
    {
        Components =
        {
            new BackToSelectionTriggerZone
            {
                interactionDistance = 2, icon = Ui.UiKit.Icon("Back"), captionID = 32013,
                effectPrefab = Resources.Load<SceneObject>("Effects/WayOn")!.Find<GameplayEffect>(),
            },
        },
    };

    /// <summary>The roads from gap to gap.</summary>
    static List<List<Slice>> Unbroken(Track track)
    {
        var roads = new List<List<Slice>>();
        foreach (var (stretch, slices) in track.Course)
            if (roads.Count == 0 || stretch.Gap != Vector3.Zero)
                roads.Add([.. slices]);
            else
                roads[^1].AddRange(slices[1..]);
        return roads;
    }

    /// <summary>The middle of the line of cars before a track.</summary>
    public static Vector3 CarsOf(Track track) =>
        track.Start - Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, track.Yaw)) * CarsBeforeStart;

    /// <summary>Under the whole track and its side of the car park.</summary>
    static SceneObject Fall(Track track)
    {
        var (min, max) = (track.Start, track.Start);
        foreach (var slice in track.Course.SelectMany(part => part.Slices))
            (min, max) = (Vector3.Min(min, slice.Position), Vector3.Max(max, slice.Position));
        var size = new Vector3(max.X - min.X + 2 * FallReach, FallThickness, max.Z - min.Z + 2 * FallReach);
        return new SceneObject("Fall")
        {
            Layer = Layers.IgnoreRaycast, Components = { new BoxCollider { size = size, isTrigger = true }, new FallTrigger() },
        }.At(((min + max) / 2) with { Y = min.Y - FallDepth - FallThickness / 2 });
    }

    /// <summary>Around the whole loop, and the road into it and out of it.</summary>
    static SceneObject LoopCamera(List<Slice> slices)
    {
        const float Reach = 8;
        var (start, end, top) = (slices[0], slices[^1], slices.Max(slice => slice.Position.Y));
        var middle = (start.Position + end.Position) / 2;
        var aside = Vector3.Distance(start.Position, end.Position) + start.Width;
        var depth = slices.Max(slice => MathF.Abs(Vector3.Dot(slice.Position - middle, start.Forward))) + Reach;
        return new SceneObject("Loop camera")
        {
            Layer = Layers.IgnoreRaycast,
            Components =
            {
                new BoxCollider
                {
                    center = new(0, (top - middle.Y) / 2, 0), size = new(aside, top - middle.Y + 2 * Reach, 2 * depth), isTrigger = true,
                },
                new LoopCameraTrigger(),
            },
        }.On(start with { Position = middle });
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
