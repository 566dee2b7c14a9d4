using App.Bosses;
using App.Weapons;
using Bots;
using Content.Hud;

namespace Benchmarks;

/// <summary>
/// Five fights of a hero who has learned nothing yet against each boss, with a rifle and the rounds that a thousand coins buy. Somebody who
/// aims as well as this one should win nearly all of them, in two to three minutes. The number is the longest victory in minutes.
/// </summary>
static class BossFights
{
    const int Fights = 5, Rounds = 630;

    const float Patience = 600;

    [Benchmark("boss_minutes")]
    static double Value() =>
        SettingsManager.BossSettings.items.Max(static boss => Enumerable.Range(1, Fights).Max(seed => Fight(boss.id, seed)));

    static double Fight(string id, int seed)
    {
        KeyMap.Apply();
        Chance.Seed(seed);
        SceneLoader.Load("BossArena");
        var player = new Bot(seed, static () => [new BossHunt()]);
        player.Arm();
        Play(player, 1, static () => false);
        player.Hero.WeaponInventory!.SetControllers(GunType.Qk47);
        var health = player.Hero.Health!;
        var boss = World.Find<BossManager>()!.SpawnBoss(id);
        player.Hero.ShotController!.GetWeapon().OrNull()?.SetAmmoReserve(Rounds);
        var seconds = Play(player, Patience, () => health.Dead() || !boss.IsAlive);
        Console.WriteLine(
            $"  {id} {seed}: {(boss.IsAlive ? "lost" : "won")} after {seconds / 60:0.0} min; the hero had {health.GetCurrentHealth():0%}, the boss {boss.Health!.GetCurrentHealth():0%} left");
        if (seconds >= Patience)
            Console.WriteLine(
                $"    nobody won: the hero at {player.Position:0.0}, {player.Mode}, the boss at {boss.Transform.Position:0.0}, {boss.Find<Animator>()!.GetState().Path}");
        return boss.IsAlive ? 0 : seconds / 60;
    }

    static float Play(Bot player, float longest, Func<bool> isOver)
    {
        var begin = Time.Now;
        while (!isOver() && Time.Now < begin + longest)
        {
            player.Play();
            Loop.Frame(Time.PhysicsStep);
        }
        return Time.Now - begin;
    }
}
