/*
 * Sets off five pieces of news in the city, one after another, and waits for the audio source of
 * CameraSounds to answer each. The moments share one world and one source, so their order and the
 * silence between them matter.
 */
namespace Game.Tests.Sounds;

/// <summary>What the hero must not miss is told to his ears too, in the real city.</summary>
public sealed class NewsTests : GameTest
{
    static AudioSource Screens => World.Find<CameraSounds>()!.AudioSource!;

    [Fact]
    public void A_hit_a_star_an_errand_that_ends_and_an_arrest_are_heard()
    {
        LoadQuietCity();
        Assert.False(Screens.IsPlaying);
        // Drops what the first errand has scheduled, so that it cannot break in between the
        // moments.
        World.Find<FirstErrand>()!.CancelInvokes();
        var (quests, crime, hero) = (World.Find<QuestManager>()!, World.Find<CrimeManager>()!, ServiceLocator.GetPlayerModel());
        var enemy = World.Place(new SceneObject("Enemy"));
        foreach (var moment in (Action[])
            [
                () => hero.Health!.ApplyDamage(1, DamageTypes.Shot, enemy),
                static () => Want(stars: 1),
                () => End(GameplayObjective.State.Failed),
                () => End(GameplayObjective.State.Finished),
                () => crime.SetBusted(true),
            ])
        {
            // Without this wait the tail of the last sound would count for the next moment.
            RunUntil(static () => !Screens.IsPlaying);
            moment();
            RunUntil(static () => Screens.IsPlaying);
        }

        void End(GameplayObjective.State how)
        {
            World.Find<ViewsManager>()!.ShowLastGameplayView();
            quests.StartQuest("insurance");
            var quest = quests.CurrentQuest!;
            // To succeed, the objectives are finished in turn until the last is current, and
            // SetState then ends that one. A failure needs no such way and strikes the first
            // objective.
            while (how == GameplayObjective.State.Finished && quest.CurrentObjective != quest.LastObjective)
                quest.CurrentObjective!.Finish();
            World.Find<ViewsManager>()!.ShowLastGameplayView();
            Run(0.1f);
            quest.CurrentObjective!.SetState(how);
        }
    }
}
