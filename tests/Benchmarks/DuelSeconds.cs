using App.AI;
using App.Spawn;
using App.Traffic;
using Bots;
using Content.Hud;

namespace Benchmarks;

/// <summary>How long an ordinary citizen stands up to a player who only keeps the attack held:
/// the longest of some duels in the city.</summary>
static class DuelSeconds
{
    const int Duels = 5;

    /// <summary>Seconds, until the hero has calmed down from the last one, and after which nobody waits for an end.</summary>
    const float Rest = 6, Patience = 60;

    [Benchmark("duel_seconds")]
    static double Value()
    {
        KeyMap.Apply();
        SceneLoader.Load(SceneNames.GameScene);
        World.Find<VehicleSpawner>()!.Enabled = World.Find<HumanSpawner>()!.Enabled = World.Find<Regulars>()!.Enabled = false;
        var duel = new Duel();
        var player = new Bot(1, () => [duel]);
        var start = player.Position;
        return Enumerable.Range(1, Duels).Max(seed =>
        {
            Chance.Seed(seed);
            Play(player, Rest, static () => false);
            player.Travel(start);
            duel.Opponent = Meet(player.Hero.Transform!);
            var seconds = Play(player, Patience, duel.Opponent.Dead);
            Console.WriteLine($"  {seconds:0.0} s");
            return seconds;
        });
    }

    static Health Meet(Transform hero)
    {
        foreach (var passerBy in World.FindAllByTag(Tags.Enemy))
            passerBy.Active = false;
        var citizen = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(
            hero.Position + hero.Forward * 1.3f, Maths.LookRotation(-hero.Forward));
        citizen.Find<Resetor>()!.ResetStates();
        citizen.FindBelow<FreeWalkAIModule>()!.Enabled = true;
        return citizen.Find<Health>()!;
    }

    /// <summary>Answers how many seconds it took.</summary>
    static float Play(Bot player, float longest, Func<bool> isOver)
    {
        var begin = Time.Now;
        for (var frame = 0; !isOver() && frame < longest / Time.PhysicsStep; frame++)
        {
            player.Play();
            Loop.Frame(Time.PhysicsStep);
        }
        return Time.Now - begin;
    }
}
