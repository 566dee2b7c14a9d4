using Content.Journeys;
using Content.Places.AirTracks.Courses;
using Content.Places.AirTracks.Deck;
using Content.Places.AirTracks.Heights;

namespace Content.Places.AirTracks;

/// <summary>Stunt tracks high above the clouds, and the car park from which they all begin.</summary>
static class AirTracksScene
{
    /// <summary>Degrees.</summary>
    public const float SunHeight = 38, SunYaw = 40;

    static readonly Vector3 door = new(0, 0, -13.5f);

    [Scene(SceneNames.AirTracksMinigameScene, 9)]
    static IReadOnlyList<Func<SceneObject>> AirTracks() =>
    [
        Air, CloudSea.Build, Horizon.Build, Airspace.Build, Flags.Wind, CarPark.Build, CarPark.Cars, CarPark.Company,
        .. TrackList.All.Select<Track, Func<SceneObject>>(track => () => TrackBuilder.Build(track)),
        () => Pylons.Build(TrackList.All), Net, .. Visit.OnFoot(SceneType.AirTracksMinigame, door, yaw: 0, sight: 1500),
    ];

    /// <summary>The clouds below throw the light back, so that roads are bright from underneath, too.</summary>
    static SceneObject Air() =>
        Daylight.Build(new Sky { clouds = 0.3f, haze = 0.0008f, ground = Palette.Horizon }, SunHeight, SunYaw);

    /// <summary>Below the lowest road and above the clouds.</summary>
    static SceneObject Net() => new("Net")
    {
        Layer = Layers.IgnoreRaycast,
        Components =
        {
            new BoxCollider { center = new(0, -60, 0), size = new(3000, 30, 3000), isTrigger = true },
            new CloudNet { wayBack = door + new Vector3(0, 1, 5) },
        },
    };
}
