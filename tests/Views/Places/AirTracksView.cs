/*
 * Runs the stunt game by keys from the choice of track to the reward. The steps leaf through the
 * tracks, take a car and drive as far as the first gate. ToTheFinish then skips the rest of the
 * course, while W stays held until the finish has been filmed.
 */
using App.AirTracks;
using App.Core;
using App.Player;
using App.Vehicles;

namespace Views.Places;

/// <summary>Chooses a stunt track, takes a car from the line, and drives through the finish.</summary>
public sealed class AirTracksView : View
{
    public override string Scene => SceneNames.AirTracksMinigameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(2),
        Picture("first track"),
        Press(Key.D), Wait(2.5f), Picture("second track"),
        Press(Key.D), Wait(2.5f), Picture("third track"),
        Press(Key.D), Wait(2.5f), Picture("fourth track"),
        Press(Key.D), Wait(0.3f), Press(Key.Enter), Wait(1),
        Picture("line of cars"),
        Press(Key.E), Wait(6),
        Picture("at the wheel"),
        Hold(Key.W), Wait(5), Picture("first gate"),
        Do(ToTheFinish), Film("finish", frames: 6, secondsBetween: 1), Release(Key.W), Wait(2),
        Picture("reward"),
    ];

    static void ToTheFinish()
    {
        var track = World.Find<AirTracksGameManager>()!.CurrentTrack;
        // The last gate is left out, so the car itself has to drive through it.
        foreach (var gate in track.FindAllBelow<CheckPoint>().SkipLast(1))
            gate.TakeCheckpoint();
        var last = track.FindAllBelow<CheckPoint>()[^1].Transform;
        // From 30 units before the gate at 25 a second, the car arrives after about 1.2 seconds,
        // well within the film.
        track.PlayersCar!.Transform.SetPose(last.Position - last.Forward * 30, last.Rotation);
        track.PlayersCar.Find<Body>()!.Velocity = last.Forward * 25;
    }
}
