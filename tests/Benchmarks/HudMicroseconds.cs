/*
 * Loads a scene, switches off nearly all that doesn't belong to the screens, and then measures 50
 * frames in which the camera turns. Begin has to run before Play, which relies on the main camera
 * and the MvcApp of the loaded scene. Only the timing changes health and adds rows; the byte count
 * covers just the turning view.
 */
using App.GUI;
using App.GUI.HUD;
using App.Player;

namespace Benchmarks;

/// <summary>
/// The whole head-up display with its little map while the view turns, cash and health change and words rise; next to nothing else
/// is in the world.
/// </summary>
static class HudMicroseconds
{
    const int Frames = 50;

    static int frame;

    [Benchmark("hud_microseconds")]
    static double Busy()
    {
        Begin();
        return Measure.BestMilliseconds(40, static () => Play(isBusy: true)) * 1000 / Frames;
    }

    [Benchmark("hud_allocated_bytes_per_frame")]
    static double Allocated()
    {
        Begin();
        // Goes uncounted, so that what is allocated once at first isn't spread over the 50 frames.
        Play(isBusy: false);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Play(isBusy: false);
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Frames;
    }

    static void Begin()
    {
        SceneLoader.Load("ProvingGround");
        for (var i = 0; i < 100; i++)
            Loop.Frame(Time.PhysicsStep);
        if (!World.Find<MiniMap>().Exists())
            throw new InvalidOperationException("The little map has to be there.");
        var screens = World.Find<MvcApp>()!.Object.Root;
        foreach (var root in World.Roots)
            if (root != screens)
                foreach (var part in root.FindAllBelow<Component>())
                    if (part is not Camera)
                        part.Enabled = false;
    }

    static void Play(bool isBusy)
    {
        var eye = Camera.Main!.Transform;
        for (var i = 0; i < Frames; i++)
        {
            eye.EulerAngles = new(0, frame++ * 0.7f, 0);
            if (isBusy)
            {
                // The remainder is taken first: frame 150 gives 50 / 100f, a health of 0.5. Each
                // tenth frame adds a row, five in one Play.
                var seen = (GlobalVars)World.Find<MvcApp>()!.GetVars();
                seen.boss.health.Value = frame % 100 / 100f;
                if (frame % 10 == 0)
                    World.Find<HUDText>()!.AddRow("+100");
            }
            Loop.Frame(Time.PhysicsStep);
        }
    }
}
