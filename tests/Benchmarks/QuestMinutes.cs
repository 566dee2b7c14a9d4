using App.Weapons;
using Bots;
using Content.Hud;

namespace Benchmarks;

/// <summary>
/// Every quest of the city, played with mouse and keys by somebody who knows his way and is clumsy at a wheel; most players need twice as
/// long. QUESTS names some of them, SEEDS another player. The number is how many minutes the longest takes.
/// </summary>
static class QuestMinutes
{
    /// <summary>Seconds for a quest, and for one step of it.</summary>
    const float Patience = 900, LongestStep = 400;

    /// <summary>Seconds for which he holds a key too long at a wheel.</summary>
    const float Slowness = 0.35f;

    const int Tries = 5;

    static readonly int seed = int.Parse(Environment.GetEnvironmentVariable("SEEDS") ?? "1");

    static PlayerSaveEntity Save => World.Find<SaveEntities>()!.PlayerSave;

    [Benchmark("quest_minutes")]
    static double Value()
    {
        var wanted = Environment.GetEnvironmentVariable("QUESTS")?.Split(' ');
        return SettingsManager.QuestSettings.Quests.Where(quest => wanted?.Contains(quest!.id) != false)
            .Max(static quest => Play(quest!.id).Minutes);
    }

    /// <summary>How often the van with the deeds is followed to its end, on foot or by car, whichever is harder.</summary>
    [Benchmark("chases_won_of_five")]
    static double Won() => new[] { false, true }.Min(static byCar =>
        Enumerable.Range(1, Tries).Count(seed => Play("vanWithoutNumber", seed, byCar).IsDone));

    /// <summary>
    /// How long a newcomer, who takes twice as long, waits at most for a skill point in his first hour. He does nothing but the story, and
    /// spends half of what it pays.
    /// </summary>
    [Benchmark("skill_point_minutes")]
    static double SkillPoints()
    {
        var (minutes, experience, level, since, longest) = (0.0, 0.0, 0, 0.0, 0.0);
        foreach (var quest in SettingsManager.QuestSettings.Quests)
        {
            if (minutes > 60)
                break;
            var played = Play(quest!.id, seed, byCar: false);
            minutes += played.Minutes * 2;
            experience += played.Experience + quest.FinishReward.Amount / 2;
            if (ExperienceManager.GetLevelFromExperience((int)experience) is var reached && reached == level)
                continue;
            Console.WriteLine($"  {reached} skill points after {minutes:0} min");
            (longest, since, level) = (Math.Max(longest, (minutes - since) / (reached - level)), minutes, reached);
        }
        return longest;
    }

    public static (double Minutes, bool IsDone) Play(string id) =>
        Play(id, seed, byCar: false) is var (minutes, isDone, _) ? (minutes, isDone) : default;

    static (double Minutes, bool IsDone, int Experience) Play(string id, int seed, bool byCar)
    {
        CityPlay.Begin(seed);
        var manager = World.Find<QuestManager>()!;
        EarnUpTo(id);
        foreach (var giver in manager.questProviders)
            giver.maxOffersCount = int.MaxValue;
        var quester = new Quester(id) { IsMotorist = byCar };
        var player = new Bot(seed, () => [quester]) { Slowness = Slowness };
        var (step, since, seconds, lowest) = ("", 0f, 0f, 1f);
        var experience = Save.experience;
        while (!quester.IsOver(player) && seconds < Patience && seconds - since < LongestStep)
        {
            player.Play();
            Loop.Frame(Time.PhysicsStep);
            seconds += Time.PhysicsStep;
            if (!player.IsAway && player.Hero.Health.OrNull() is { } health)
                lowest = MathF.Min(lowest, health.GetCurrentHealth());
            if (quester.Step == step)
                continue;
            Console.WriteLine($"    {seconds - since,5:0} s  {lowest,4:0%} health  {step}");
            (step, since, lowest) = (quester.Step, seconds, 1);
        }
        var isDone = manager.QuestList.First(quest => quest.QuestID == id).IsFinished;
        var place = player.IsAway ? $"in {SceneLoader.ActiveScene.Name}"
            : $"at {player.Position:0}, {player.Mode}, {World.Find<ViewsManager>()!.GetActiveView().OrNull()?.GetViewType()}";
        Console.WriteLine($"  {id}: {(isDone ? "done" : $"NOT DONE ({step})")} after {seconds / 60:0.0} min "
            + $"{place}, {player.Deaths} deaths, {Save.experience - experience} XP");
        return (seconds / 60, isDone, Save.experience - experience);
    }

    /// <summary>What the story asks for before it has been done and paid, and well spent.</summary>
    public static void EarnUpTo(string id)
    {
        var save = Save;
        foreach (var quest in SettingsManager.QuestSettings.Quests.TakeWhile(quest => quest!.id != id))
            if (quest!.Type == QuestType.Unrepeatable && save.finishedQuests.Add(quest.id))
                save.score += quest.FinishReward.Amount;
        save.armor = save.finishedQuests.Contains("thickSkin") ? 1 : 0;
        // Whoever meets monsters has bought a rifle before, and more rounds as soon as he can.
        if (save.finishedQuests.Contains("bookkeeper") && save.GetGunSave(GunType.Qk47) is { } gun)
            (gun.buyed, gun.ammo) = (true, save.armor > 0 ? 3000 : 560);
        save.Save();
    }
}
