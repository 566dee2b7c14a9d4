using App.Bosses;
using App.RPG;
using App.Weapons;
using Bots;
using Content.Hud;

namespace Benchmarks;

/// <summary>
/// Five fights against each boss, with a player's hands: he is of level 5 and has a rifle and the rounds that a thousand coins buy. He
/// should win one to three of them, in three to six minutes each. The number is the mean length of a victory in minutes.
/// </summary>
static class BossFights
{
    public const int Rounds = 540;

    const int Fights = 5, Level = 5;

    const float Patience = 600, Slowness = 0.45f, Flight = 30, Safe = 80;

    public static readonly string[] skills = ["ironBody", "ironBody", "deepBreath", "quickRecovery"];

    static readonly string[] bosses = (Environment.GetEnvironmentVariable("BOSSES") ?? "karcinomorph twinsting gravelKing").Split(' ');

    [Benchmark("boss_minutes")]
    static double Value() => bosses.SelectMany(static id => Enumerable.Range(1, Fights).Select(seed => Fight(id, seed)))
        .Where(static minutes => minutes > 0).DefaultIfEmpty().Average();

    /// <summary>Of five new heroes who walk up to a boss, how many live half a minute after its first blow, a good way off.</summary>
    [Benchmark("boss_escapes_of_five")]
    static double Escapes() => bosses.Min(static id => Enumerable.Range(1, Fights).Count(seed => Escape(id, seed)));

    /// <summary>Minutes of the first fight that he wins.</summary>
    public static double Victory(string id) =>
        Enumerable.Range(1, Fights).Select(seed => Fight(id, seed)).FirstOrDefault(static minutes => minutes > 0);

    static bool Escape(string id, int seed)
    {
        var player = Enter(seed, new BossEscape());
        var (health, boss) = (player.Hero.Health!, World.Find<BossManager>()!.SpawnBoss(id));
        Play(player, Patience, () => health.GetCurrentHealth() < 1);
        var punched = 1 - boss.Health!.GetCurrentHealth();
        var place = player.Position;
        Play(player, Flight, () => health.Dead());
        Console.WriteLine(
            $"  {id} {seed}: {health.GetCurrentHealth():0%} left after {Vector3.Distance(place, player.Position):0} m; his fists took {punched:0.0%}");
        return !health.Dead() && Vector3.Distance(place, player.Position) > Safe;
    }

    static Bot Enter(int seed, Pastime pastime)
    {
        World.Reset();
        KeyMap.Apply();
        Chance.Seed(seed);
        SceneLoader.Load("BossArena");
        var player = new Bot(seed, () => [pastime]);
        Play(player, 1, static () => false);
        return player;
    }

    static double Fight(string id, int seed)
    {
        var player = Enter(seed, new BossHunt { Slowness = Slowness });
        player.Arm();
        var agent = (PlayerAgent)player.Hero.Agent!;
        agent.ExperienceManager.AddExperienceToReachLevel(Level);
        foreach (var skill in skills)
            agent.SkillsManager.TryUpgrade(skill, out _);
        player.Hero.WeaponInventory!.SetControllers(GunType.Qk47);
        var health = player.Hero.Health!;
        health.ResetHealth(1);
        var boss = World.Find<BossManager>()!.SpawnBoss(id);
        var gun = player.Hero.ShotController!.GetWeapon()!;
        gun.SetAmmoReserve(Rounds);
        var seconds = Play(player, Patience, () => health.Dead() || !boss.IsAlive);
        Console.WriteLine(
            $"  {id} {seed}: {(boss.IsAlive ? "lost" : "won")} after {seconds / 60:0.0} min; the hero had {health.GetCurrentHealth():0%}, the boss {boss.Health!.GetCurrentHealth():0%} left, the gun {gun.GetAmmoReserve()} rounds");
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
