using App.Bosses;
using App.Spawn;
using App.Traffic;

namespace Benchmarks;

/// <summary>What a boss adds to a frame in the living city while he fights: people flee, cars stop, and all his effects are on.</summary>
static class BossMilliseconds
{
    const int Frames = 150, Rounds = 6;

    [Benchmark("boss_milliseconds")]
    static double Value()
    {
        SceneLoader.Load(SceneNames.GameScene);
        var hero = ServiceLocator.GetPlayerModel();
        hero.HeroObject!.Transform.Position = World.Find<BossSpawnPoint>()!.Transform.Position + new Vector3(0, 0.2f, 24);
        Play(500);
        var without = Measure.BestMilliseconds(Rounds, static () => Play(Frames)) / Frames;
        World.Find<BossManager>()!.SpawnBoss("gravelKing");
        Play(400);
        var with = Measure.BestMilliseconds(Rounds, () =>
        {
            hero.Health!.ResetHealth(1);
            Play(Frames);
        }) / Frames;
        Console.WriteLine($"  {without:0.00} ms without, {with:0.00} ms with the boss");
        return with - without;
    }

    static void Play(int frames)
    {
        for (var frame = 0; frame < frames; frame++)
            Loop.Frame(Time.PhysicsStep);
    }
}
