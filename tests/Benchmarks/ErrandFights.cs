using App.RPG;
using App.Spawn;
using App.Weapons;
using Bots;

namespace Benchmarks;

/// <summary>
/// The fights of the story, for somebody who walks up, fires straight ahead and never dodges. He has what the money of the errands before
/// has bought. FIGHTS names some of the errands, SEEDS how many tries there are. Men with guns should cost him a third to two thirds of
/// his armour, and either giant four minutes at most, the last of them with his fists.
/// </summary>
static class ErrandFights
{
    /// <summary>Metres from which he walks up, and seconds for a fight.</summary>
    const float Distance = 32, Patience = 420;

    const int Armour = 800;

    /// <summary>From one step of an errand to another.</summary>
    readonly record struct Fight(string Quest, int From, int To, GunType Gun = GunType.Pistol, int Rounds = 108);

    static readonly Fight[] fights =
    [
        new("insurance", 1, 2), new("insurance", 6, 6), new("belowTheTide", 0, 1), new("belowTheTide", 9, 9),
        new("thickSkin", 2, 2), new("umbrella", 0, 0),
        new("umbrella", 4, 5), new("vault", 0, 1), new("theBayRemembers", 0, 1), new("theBayRemembers", 2, 2),
    ];

    [Benchmark("errand_fights_won_of_five")]
    static double Value()
    {
        var wanted = Environment.GetEnvironmentVariable("FIGHTS")?.Split(' ');
        var seeds = Enumerable.Range(1, int.Parse(Environment.GetEnvironmentVariable("SEEDS") ?? "5")).ToArray();
        return fights.Where(fight => wanted?.Contains(fight.Quest) != false)
            .Min(fight => seeds.Count(seed => Wins(fight, seed)) * 5.0 / seeds.Length);
    }

    static bool Wins(Fight fight, int seed)
    {
        CityPlay.Begin(seed);
        var gunman = new Stubborn { Gun = fight.Gun };
        var player = new Bot(seed, () => [gunman]);
        var manager = World.Find<QuestManager>()!;
        manager.StartQuest(fight.Quest);
        var quest = manager.CurrentQuest!;
        for (var frame = 0; quest.CurrentObjective!.Object.SiblingIndex < fight.From && frame < 60000; frame++)
        {
            if (frame % 12 == 0)
                QuestPlayer.Play();
            Loop.Frame(Time.PhysicsStep);
        }
        var armour = Equip(player, fight);
        if (quest.CurrentObjective.FindBelow<EnemySpawnPoint>(includeInactive: true).Exists())
            player.Travel(Away(QuestPlayer.Goal, seed));
        var (begin, health, last) = (Time.Now, player.Hero.Health!, 0f);
        while (!IsOver(quest, fight) && !health.Dead() && Time.Now < begin + Patience)
        {
            if (InputUtils.GetIsGamePaused())
                World.Find<ViewsManager>()!.ShowLastGameplayView();
            if (quest.CurrentObjective.Exists())
                gunman.Goal = QuestPlayer.Goal;
            player.Play();
            last = health.GetCurrentHealth();
            Loop.Frame(Time.PhysicsStep);
        }
        var isWon = !health.Dead() && (quest.Object.Active || quest.IsFinished) && IsOver(quest, fight);
        Console.WriteLine($"  {fight.Quest} {fight.From} {seed}: {(isWon ? "won" : health.Dead() ? "dead" : "lost")} after "
            + $"{Time.Now - begin:0} s at step {quest.CurrentObjective.OrNull()?.Object.SiblingIndex}, {last:0%} health, "
            + $"{player.Hero.Armor!.CurrentArmor:0%} of {armour:0%} armour"
            + (World.Find<BossManager>()!.Boss.OrNull() is { } boss ? $", the boss {boss.Health!.GetCurrentHealth():0%}" : ""));
        return isWon;
    }

    static bool IsOver(Quest quest, Fight fight) => !quest.Object.Active || quest.CurrentObjective!.Object.SiblingIndex is var step
        && (step > fight.To || step == fight.To && quest.CurrentObjective is ObjectiveDestroyBreakableItems or ObjectiveDestroyVehicle
            && quest.ObjectiveData.Enemies.Count == 0);

    /// <summary>What the rewards of all errands before have brought, and what they buy. Answers how much armour that is.</summary>
    static float Equip(Bot player, Fight fight)
    {
        var (save, agent) = (World.Find<SaveEntities>()!.PlayerSave, (PlayerAgent)player.Hero.Agent!);
        var money = SettingsManager.QuestSettings.Quests.TakeWhile(quest => quest!.id != fight.Quest)
            .Where(static quest => quest!.Type == QuestType.Unrepeatable).Sum(static quest => quest!.FinishReward.Amount);
        agent.ExperienceManager.AddMoneyEarnedExperience(money);
        agent.ExperienceManager.AddItemBoughtExperience(money);
        foreach (var skill in BossFights.skills)
            agent.SkillsManager.TryUpgrade(skill, out _);
        var gun = save.GetGunSave(fight.Gun)!;
        (gun.buyed, gun.ammo) = (true, fight.Rounds);
        // A pistol comes first.
        save.armor = money >= Armour * 1.6f ? 1 : 0;
        save.Save();
        player.Hero.WeaponInventory!.SetControllers(fight.Gun);
        player.Hero.ShotController!.GetWeapon()!.SetAmmoReserve(fight.Rounds);
        player.Hero.Health!.ResetHealth(1);
        return save.armor;
    }

    /// <summary>On the ground, on whichever side there is any.</summary>
    static Vector3 Away(Vector3 goal, int seed)
    {
        for (var turn = seed * 75f; ; turn += 20)
            if (NavigationMesh.SamplePosition(goal + Vector3.Transform(Vector3.UnitZ * Distance, Maths.Euler(0, turn)), 2, out var ground)
                && MathF.Abs(ground.Position.Y - goal.Y) < 1)
                return ground.Position + Vector3.UnitY * 0.1f;
    }
}
