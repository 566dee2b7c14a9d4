using App.Weapons;
using Bots;
using Content.Hud;

namespace Benchmarks;

/// <summary>
/// Every quest of the city, played with mouse and keys by somebody who knows his way; most players need twice as long. QUESTS names some
/// of them, SEEDS another player. The number is how many minutes the longest takes.
/// </summary>
static class QuestMinutes
{
    /// <summary>Seconds for a quest, and for one step of it.</summary>
    const float Patience = 900, LongestStep = 400;

    static readonly int seed = int.Parse(Environment.GetEnvironmentVariable("SEEDS") ?? "1");

    [Benchmark("quest_minutes")]
    static double Value()
    {
        var wanted = Environment.GetEnvironmentVariable("QUESTS")?.Split(' ');
        return SettingsManager.QuestSettings.Quests.Where(quest => wanted?.Contains(quest!.id) != false)
            .Max(static quest => Play(quest!.id).Minutes);
    }

    public static (double Minutes, bool IsDone) Play(string id)
    {
        CityPlay.Begin(seed);
        var manager = World.Find<QuestManager>()!;
        EarnUpTo(id);
        foreach (var giver in manager.questProviders)
            giver.maxOffersCount = int.MaxValue;
        var quester = new Quester(id);
        var player = new Bot(seed, () => [quester]);
        var (step, since, seconds, lowest) = ("", 0f, 0f, 1f);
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
            + $"{place}, {player.Deaths} deaths");
        return (seconds / 60, isDone);
    }

    /// <summary>What the story asks for before it has been done and paid, and well spent.</summary>
    static void EarnUpTo(string id)
    {
        var save = World.Find<SaveEntities>()!.PlayerSave;
        foreach (var quest in SettingsManager.QuestSettings.Quests.TakeWhile(quest => quest!.id != id))
            if (quest!.Type == QuestType.Unrepeatable && save.finishedQuests.Add(quest.id))
                save.score += quest.FinishReward.Amount;
        save.armor = save.finishedQuests.Contains("thickSkin") ? 1 : 0;
        if (save.armor > 0 && save.GetGunSave(GunType.Qk47) is { } gun)
            (gun.buyed, gun.ammo) = (true, 3000);
        save.Save();
    }
}
