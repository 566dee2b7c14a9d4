/*
 * Opens the prison fight scene, draws fights until both sides together have ten fighters, skips
 * their entrance and times the pictures of the running fight. Ten moments are looked at, and the
 * answer is the slowest of their best times.
 */
using App.Core;
using App.Minigames;
using static Platform.Graphics.GlDriver;

namespace Benchmarks;

/// <summary>The full ring hall with two whole teams in the ring, as its own camera shows them, to be held against a busy street.</summary>
static unsafe class HallMilliseconds
{
    const int Fighters = 10, MostDraws = 200;

    [Benchmark("hall_milliseconds_per_picture")]
    static double Value()
    {
        var window = SharedWindow.Open();
        PlacePlay.Begin(SceneNames.PrisonFightClubScene);
        var evening = World.Find<PrisonFightManager>()!;
        // The size of the teams varies from draw to draw, so a smaller fight is sent back to the
        // menu and drawn again.
        for (var draw = 0; draw < MostDraws; draw++)
        {
            evening.BetFight();
            if (evening.LeftSideFighters.Count + evening.RightSideFighters.Count == Fighters)
                break;
            ServiceLocator.SendMessage(MessageID.PrisonFightClub.BackToMenu, evening);
        }
        evening.StartFightEntrance();
        evening.SkipEntrance();
        Console.WriteLine($"  {evening.LeftSideFighters.Count} against {evening.RightSideFighters.Count}");
        var worst = 0.0;
        for (var look = 0; look < 10; look++)
        {
            // Half a second of fighting between looks changes what the camera sees.
            PlacePlay.Play(0.5f, static () => false, static () => { });
            // Ten untimed pictures first, to keep one-off work for the new view out of the
            // measure.
            for (var picture = 0; picture < 10; picture++)
                window.Draw();
            worst = Math.Max(worst, Measure.BestMilliseconds(20, () =>
            {
                window.Draw();
                GL.Finish();
            }));
        }
        return worst;
    }
}
