using App.Agents;
using App.Save;
using Bots;

namespace Benchmarks;

/// <summary>
/// Quick fights of somebody who goes forward and strikes: easy and fair ones of a new hero, hard ones of a hero of level 10. He should win
/// at least eight of ten easy ones and two to eight hard ones, in 20 seconds to two minutes each. BOUTS names some of the difficulties.
/// </summary>
static class RingBouts
{
    const int Fights = 10, HardLevel = 10, Purse = 1000, Nights = 3, Bets = 100;

    const float NightLength = 400;

    /// <summary>Seconds: for a bout, and in which its winners are seen.</summary>
    const float Patience = 300, Cheers = 2;

    static readonly string[] skills =
        ["ironBody", "heavyHands", "ironBody", "heavyHands", "ironBody", "heavyHands", "deepBreath", "quickRecovery", "deepBreath"];

    /// <param name="Seconds">From the bell to the last blow.</param>
    /// <param name="Coins">The prize less the fee.</param>
    /// <param name="Minutes">From the menu to the prize.</param>
    public readonly record struct Bout(bool IsWon, float Seconds, int Coins, float Minutes);

    /// <summary>The number is the mean length of a bout.</summary>
    [Benchmark("bout_seconds")]
    static double Value()
    {
        var wanted = (Environment.GetEnvironmentVariable("BOUTS") ?? "Easy Moderate Hard").Split(' ');
        return wanted.Select(Enum.Parse<FightDifficulty>).SelectMany(Fight).Average(static bout => bout.Seconds);
    }

    /// <summary>How many of a hundred bets the left team wins. It should be 40 to 60.</summary>
    [Benchmark("ring_bets_left")]
    static double LeftWins() => Enumerable.Range(1, Bets).Count(static seed =>
    {
        PlacePlay.Begin(SceneNames.PrisonFightClubScene, seed);
        var fights = World.Find<PrisonFightManager>()!;
        fights.BetFight();
        while (fights.LeftSideFighters.Count < 2)
        {
            // Whoever isn't needed goes home, or the right side soon finds nobody who is free.
            ServiceLocator.SendMessage(MessageID.PrisonFightClub.BackToMenu, fights);
            fights.BetFight();
        }
        fights.StartFightEntrance();
        fights.SkipEntrance();
        PlacePlay.Play(Patience, () => !fights.FindNextTarget(targetLeftSide: false).Exists()
            || !fights.FindNextTarget(targetLeftSide: true).Exists(), static () => { });
        return !fights.FindNextTarget(targetLeftSide: false).Exists();
    });

    /// <summary>What goes wrong in some evenings of somebody who tries whatever is offered there.</summary>
    [Benchmark("ring_night_faults")]
    static double Faults() => Enumerable.Range(1, Nights).Sum(static seed =>
    {
        World.Reset();
        Preferences.DeleteAll();
        using var play = new Playthrough(seed, pastimes: static () => [new Visit { Place = SceneNames.PrisonFightClubScene }]);
        play.Run(NightLength);
        foreach (var fault in play.Faults)
            Console.WriteLine($"  {seed}: {fault}");
        var save = World.Find<SaveEntities>()!;
        Console.WriteLine($"  {seed}: {save.PrisonFightMinigameSaveEntity.wins} bouts won, {save.PlayerSave.score} coins left");
        return play.Faults.Count;
    });

    public static Bout[] Fight(FightDifficulty difficulty)
    {
        Bout[] bouts = [.. Enumerable.Range(1, Fights).Select(seed => Fight(difficulty, seed))];
        Console.WriteLine($"  {difficulty}: {bouts.Count(static bout => bout.IsWon)} of {Fights} won");
        return bouts;
    }

    static Bout Fight(FightDifficulty difficulty, int seed)
    {
        var hands = PlacePlay.Begin(SceneNames.PrisonFightClubScene, seed);
        var (boxer, fights, saves) = (new Boxer(hands), World.Find<PrisonFightManager>()!, World.Find<SaveEntities>()!);
        saves.PlayerSave.score = Purse;
        if (difficulty == FightDifficulty.Hard)
            Train((PlayerAgent)ServiceLocator.GetPlayerModel().Agent!);
        var begin = Time.Now;
        hands.Press([Key.Enter, .. Enumerable.Repeat(Key.Down, (int)difficulty), Key.Enter, Key.Enter]);
        PlacePlay.Play(2, static () => false, static () => { });
        hands.Press(Key.E);
        var (opponents, left) = (fights.RightSideFighters.Count, 0f);
        var seconds = PlacePlay.Play(Patience, () => fights.IsMenu, () =>
        {
            boxer.Play();
            left = fights.PlayerFighter.Health.GetCurrentHealth();
        }) - Cheers;
        boxer.Rest();
        hands.Press(Key.Enter, Key.Enter);
        var isWon = saves.PrisonFightMinigameSaveEntity.wins > 0;
        Console.WriteLine($"    {(isWon ? "won " : "lost")} against {opponents} after {seconds,3:0} s, {left:0%} health left");
        return new(isWon, seconds, saves.PlayerSave.score - Purse, (Time.Now - begin) / 60);
    }

    static void Train(PlayerAgent hero)
    {
        hero.ExperienceManager.AddExperienceToReachLevel(HardLevel);
        foreach (var skill in skills)
            hero.SkillsManager.TryUpgrade(skill, out _);
    }
}
