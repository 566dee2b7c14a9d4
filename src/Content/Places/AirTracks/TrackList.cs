using Content.Places.AirTracks.Courses;
using static Content.Places.AirTracks.Courses.Stretches;

namespace Content.Places.AirTracks;

/// <summary>The tracks, from the easiest to the hardest. Each leaves the car park in another direction.</summary>
static class TrackList
{
    public static readonly Track[] All =
    [
        new("First Flight", Palette.Orange, Start: new(-14, 0, 16), Yaw: 0, Width: 10,
        [
            Start, Slope(-5, 40), Loop(13, aside: -18), Straight(20), Checkpoint, Slope(9, 50), Curve(-75, radius: 40),
            .. Jump(speed: 20), Straight(10), Checkpoint, Curve(210, radius: 40, rise: 10), Waves(2), Finish,
        ]),
        new("Comet Tail", Palette.Blue, Start: new(14, 0, 16), Yaw: 0, Width: 9,
        [
            Start, Slope(14, 60), Curve(720, radius: 26, rise: 30), Checkpoint, Pipe(Slope(-24, 90)),
            Pipe(Curve(90, radius: 50), radius: 4.5f, curl: 270), Straight(20), Checkpoint, .. Jump(speed: 22, drop: 2),
            Loop(14, aside: 17), Straight(20), Curve(-80, radius: 40), Finish,
        ]),
        new("Giant Steps", Palette.Green, Start: new(32, 0, 0), Yaw: 90, Width: 13,
        [
            Start, Waves(2), Checkpoint, .. Jump(speed: 21, drop: 2), Curve(-40, radius: 50), Ferry(30), Checkpoint,
            .. Jump(speed: 21, drop: 2.5f), Waves(2), Curve(-90, radius: 40, rise: 12), Finish,
        ]),
        new("Needle's Eye", Palette.Violet, Start: new(-32, 0, 0), Yaw: -90, Width: 7.5f,
        [
            Start, Slope(-8, 50), Loop(12, aside: 13), Straight(14), Loop(12, aside: 13), Checkpoint,
            Beam(40), Curve(70, radius: 26), Ferry(26), Checkpoint, Curve(-450, radius: 22, rise: 24), Straight(20),
            .. Jump(speed: 22, drop: 3), Checkpoint, Pipe(Curve(100, radius: 40), radius: 4, curl: 270),
            Beam(50, width: 2.6f), Finish,
        ]),
    ];
}
