/*
 * Checks when a conversation may begin: not while the speaker lies on the ground, nor while the
 * hero is striking or has just been struck. The constructor places Nora at z 20 and begins a quest
 * whose first step ends near her and whose second lies at z 60. Tests bring the hero to her with
 * GoToHer and take the quest notification in Told as the sign that she has spoken.
 */
using App.AI;
using Content.Clips.Streets;
using Content.Quests;
using static Content.Things.Placing;

namespace Game.Tests.Quests;

/// <summary>Whoever has something to tell waits until both of them can stand and listen.</summary>
public sealed class SpeakerTests : QuestTest
{
    readonly SceneObject nora;
    readonly AdvancedFightController fists;

    /// <summary>She stands where he is sent, and tells him there where to go next.</summary>
    public SpeakerTests()
    {
        nora = World.Place(Givers.Friends(Meeting.Listen)[0].At(0, 0.02f, 20));
        Run(0.2f);
        Begin(QuestType.Repeatable, Step(new ObjectiveGoTo { minDistance = 3 }, z: 20),
            Step(new ObjectiveGoTo { dialogHeaderTextID = 320010, longDescriptionID = 322603 }, z: 60));
        fists = Hero.Find<AdvancedFightController>()!;
    }

    /// <summary>
    /// She may come to speak in two ways: he walks up to her, or the step is finished while he is
    /// elsewhere. Both have to wait until she is up.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Nobody_gives_directions_while_he_lies_on_the_ground(bool isAtHisPlace)
    {
        nora.Find<Health>()!.Kill(DamageTypes.HitByVehicle, null);
        Run(0.2f);
        if (isAtHisPlace)
            GoToHer();
        else
            Manager.CurrentQuest!.CurrentObjective!.Finish();
        Run(1);
        Assert.Empty(Told);
        RunUntil(IsToldSomething, 20);
        Assert.False(nora.Find<RagdollHelper>()!.Ragdolled);
    }

    [Fact]
    public void Nobody_has_a_word_with_a_landlord_who_lies_on_the_ground()
    {
        var landlord = World.Place(Occasions.Landlord().At(0, 0.02f, 60));
        Run(0.2f);
        Manager.CurrentQuest!.CurrentObjective!.Finish();
        landlord.Find<Health>()!.Kill(DamageTypes.HitByVehicle, null);
        // He stands 1.5 short of the landlord, who waits at z 60, where the second step has its
        // goal.
        Hero.Transform.Position = new(0, 0.02f, 58.5f);
        Run(1);
        Assert.True(Manager.CurrentQuest.CurrentObjective!.IsActive);
        RunUntil(() => !Manager.CurrentQuest.CurrentObjective!.IsActive, 20);
    }

    [Fact]
    public void Nobody_begins_to_talk_to_a_hero_who_is_just_boxing()
    {
        fists.Run();
        fists.Control(attackPressed: true, attackPressedDown: true);
        GoToHer();
        // The movement handler has a definition while the blow lasts. Told is checked before each
        // frame, so a message that comes in the frame that ends the blow is no failure.
        while (fists.GetMovementHandler.Definition is not null)
        {
            Assert.Empty(Told);
            Run(Picture);
        }
        RunUntil(IsToldSomething, 20);
    }

    [Fact]
    public void Nobody_begins_to_talk_to_a_hero_who_was_struck_a_moment_ago()
    {
        Hero.Find<Health>()!.ApplyDamage(5, DamageTypes.Punch, null);
        GoToHer();
        // Silence for 0.3 seconds and then a word within 1 more: the pause after a blow has to end
        // between 0.3 and 1.3 seconds.
        Run(0.3f);
        Assert.Empty(Told);
        RunUntil(IsToldSomething, 1);
    }

    [Fact]
    public void Whoever_comes_with_raised_fists_but_strikes_nobody_is_spoken_to_at_once_and_lowers_them()
    {
        fists.Run();
        Run(0.5f);
        GoToHer();
        RunUntil(IsToldSomething, 0.5f);

        Hero.Find<ListensToSpeaker>()!.Begin(nora);
        Assert.False(fists.Running());
        Assert.Equal(0, Hero.Find<PlayerAnimatorHandler>()!.Animator.GetFloat("IdleSubBlend"));
    }

    /// <summary>
    /// Two short of her at z 20, and so within the first step's minDistance of 3.
    /// </summary>
    void GoToHer() => Hero.Transform.Position = new(0, 0.02f, 18);

    bool IsToldSomething() => Told.Contains(MessageID.Quest.Notification);
}
