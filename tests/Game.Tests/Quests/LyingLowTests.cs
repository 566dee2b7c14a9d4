/*
 * Checks the step in which the hero hides from the police, with real officers in the real park.
 * The constructor finishes the steps of the quest one by one until the one for lying low is
 * current, and closes the screens. The tests then either let QuestPlayer move the hero about or
 * leave him standing until he is arrested.
 */
using App.Spawn;
using Bots;

namespace Game.Tests.Quests;

/// <summary>Somebody hides in the real park while the real police have his picture.</summary>
public sealed class LyingLowTests : GameTest
{
    /// <summary>Seconds in which somebody who moves about is searched for and left alone again.</summary>
    const float Longest = 90;

    readonly PlayerModel hero;
    readonly Quest quest;
    readonly ObjectiveLieLow step;
    readonly List<Resetor> officers = [];

    public LyingLowTests()
    {
        LoadQuietCity();
        World.Find<FirstErrand>()!.CancelInvokes();
        hero = ServiceLocator.GetPlayerModel();
        var manager = World.Find<QuestManager>()!;
        manager.StartQuest("frontPage");
        quest = manager.CurrentQuest!;
        while (quest.CurrentObjective is not ObjectiveLieLow)
        {
            // Each step gets a moment of play after it is finished, so that the next one can
            // begin.
            quest.CurrentObjective!.Finish();
            Run(0.1f);
        }
        step = (ObjectiveLieLow)quest.CurrentObjective;
        World.Find<ViewsManager>()!.ShowLastGameplayView();
    }

    [Fact]
    public void The_time_counts_only_when_the_police_have_come_and_is_over_soon_after()
    {
        QuestPlayer.Play();
        // For 90 s the officers are put back 60 m from the step four times a second. None arrives,
        // so the remaining time must still be the full duration.
        for (var seconds = 0f; seconds < Longest; seconds += 0.25f)
        {
            Run(0.25f);
            // Something holds up every one of them.
            foreach (var officer in Officers())
                HumanSpawner.PutDown(officer, step.Position + new Vector3(60, 0, 0));
        }
        Assert.Equal(2, World.Find<CrimeManager>()!.StarCount);
        Assert.Contains($"{step.duration} s", step.ShortDecription);

        for (var seconds = 0f; step.IsActive && seconds < Longest; seconds += 0.25f)
        {
            QuestPlayer.Play();
            Run(0.25f);
        }
        Assert.IsNotType<ObjectiveLieLow>(quest.CurrentObjective);
        Assert.NotEmpty(Officers());
    }

    [Fact]
    public void Whoever_only_stands_there_is_arrested_and_begins_anew_when_he_is_back()
    {
        QuestPlayer.Play();
        RunUntil(() => World.Find<CrimeManager>()!.Busted);
        // The arrest has to bring him out of the allowed distance first, or the time shown
        // afterwards would prove nothing.
        RunUntil(() => hero.Transform!.Position is var place && Vector3.Distance(place, step.Position) > step.maxDistance);
        Run(5);
        Assert.Contains($"{step.duration} s", step.ShortDecription);
        Assert.Equal((true, 0), (step.IsActive, World.Find<CrimeManager>()!.StarCount));
    }

    List<Resetor> Officers()
    {
        // One list is filled anew at each call, so a result holds only until the next one.
        officers.Clear();
        World.Find<EnemyPooler>()!.policePooler!.GetSpawned(officers, includeHumansInOtherObjects: false);
        return officers;
    }
}
