/*
 * Starts each stunt track in turn, sets the camera at intervals along its spline and returns the
 * slowest picture of all. Messages to the game manager do what a player's clicks would: start,
 * back, next. The rigs are switched off after each start, as they would steer the camera away from
 * its pose.
 */
using App.AirTracks;
using App.Core;
using static Platform.Graphics.GlDriver;

namespace Benchmarks;

/// <summary>The dearest sight from any stunt track and from its line of cars, to be held against a busy street.</summary>
static unsafe class TrackMilliseconds
{
    /// <summary>Metres between two looks along the road.</summary>
    const float Step = 60;

    [Benchmark("track_milliseconds_per_picture")]
    static double Value()
    {
        var window = SharedWindow.Open();
        SceneLoader.Load(SceneNames.AirTracksMinigameScene);
        Loop.Frame(Time.PhysicsStep);
        var game = World.Find<AirTracksGameManager>()!;
        var tracks = World.FindAll<TrackManager>();
        var worst = 0.0;
        for (var track = 0; track < tracks.Count; track++)
        {
            ServiceLocator.SendMessage(MessageID.AirTracks.StartClicked, game);
            Loop.Frame(Time.PhysicsStep);
            foreach (var rig in World.FindAll<CameraRigController>())
                rig.Enabled = false;
            var way = game.CurrentTrack.Find<Spline>()!;
            // A way of 150 m is seen from -20, 40 and 100. The spline begins at 0, so the first
            // look is moved back 20 m along the starting direction.
            for (var place = -20f; place < way.Length; place += Step)
            {
                var begin = MathF.Max(place, 0);
                Camera.Main!.Transform.SetPose(way.PositionAt(begin) + new Vector3(0, 3, 0) + way.DirectionAt(begin) * (place - begin),
                    Maths.LookRotation(way.DirectionAt(begin)));
                // What is drawn for the first time here may cost extra, so these pictures are not
                // timed.
                for (var picture = 0; picture < 10; picture++)
                    window.Draw();
                worst = Math.Max(worst, Measure.BestMilliseconds(20, () =>
                {
                    window.Draw();
                    // Waits until the picture is really drawn; otherwise only the issuing of
                    // commands might be timed.
                    GL.Finish();
                }));
            }
            ServiceLocator.SendMessage(MessageID.AirTracks.BackClicked, game);
            ServiceLocator.SendMessage(MessageID.AirTracks.NextClicked, game);
        }
        return worst;
    }
}
