using Content.Places.AirTracks.Courses;
using static Content.Places.AirTracks.Courses.Stretches;

namespace Content.Places.AirTracks;

/// <summary>
/// The tracks, from the easiest to the hardest. Each leaves the car park in another direction and keeps to its own quarter of the
/// sky, for hidden ones leave their platforms behind. Before every jump and loop there is room to get up speed again after a fall.
/// </summary>
static class TrackList
{
    public static readonly Track[] All =
    [
        new("First Flight", 32001, Palette.Orange, Start: new(-14, 0, 16), Yaw: 0, Width: 13,
        [
            Start, Straight(60), Checkpoint, Curve(-60, radius: 90), Checkpoint, Waves(3), Curve(-35, radius: 90), Checkpoint,
            Straight(90), Checkpoint, Curve(80, radius: 80, rise: 6), Checkpoint, Waves(1, height: 1.6f, length: 50), Slope(-8, 80),
            Checkpoint, Curve(85, radius: 90), Checkpoint, Straight(40), Waves(2), Checkpoint, Curve(55, radius: 100), Straight(20), Goal,
        ]),
        new("Comet Tail", 32002, Palette.Blue, Start: new(14, 0, 16), Yaw: 0, Width: 11,
        [
            Start, Slope(-8, 90), Loop(12, aside: 18), Straight(20), Checkpoint, Curve(60, radius: 70), Checkpoint, Straight(60),
            .. Jump(speed: 21, drop: 1.5f), Checkpoint, Curve(-70, radius: 60, rise: 8), Checkpoint, Slope(-8, 80),
            Loop(13, aside: -18), Straight(20), Checkpoint, Pipe(Curve(-70, radius: 60), radius: 7), Checkpoint,
            Curve(-45, radius: 70), Goal,
        ]) { Experience = 300 },
        new("Giant Steps", 32003, Palette.Green, Start: new(32, 0, 0), Yaw: 90, Width: 13,
        [
            Start, Waves(2, height: 1.6f, length: 34), Checkpoint, Curve(70, radius: 60), Checkpoint, Straight(50),
            .. Jump(speed: 19, drop: 2), Checkpoint, Curve(60, radius: 60), Checkpoint, Waves(3, height: 1.8f, length: 32), Checkpoint,
            Straight(50), .. Jump(speed: 19, drop: 2.5f), Checkpoint, Curve(-60, radius: 60, rise: 8), Goal,
        ]) { IsForMonsterTruck = true, Experience = 320 },
        new("Needle's Eye", 32004, Palette.Violet, Start: new(-32, 0, 0), Yaw: -90, Width: 8,
        [
            Start, Slope(-5, 50), Checkpoint, Curve(-70, radius: 50), Checkpoint, Straight(30), Ferry(50), Checkpoint,
            Curve(70, radius: 50, rise: 5), Checkpoint, Slope(-8, 80), Loop(12, aside: -14), Straight(20), Checkpoint,
            Curve(-50, radius: 50), Checkpoint, Beam(60, width: 5), Ferry(50), Checkpoint, Straight(60), .. Jump(speed: 21, drop: 2),
            Checkpoint, Curve(-60, radius: 50), Goal,
        ]) { Experience = 400 },
    ];
}
