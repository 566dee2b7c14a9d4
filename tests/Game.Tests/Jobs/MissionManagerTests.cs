/*
 * Tests the rules of missions without a city: one runs at a time, and only the key that
 * StartMission returned for it can change or finish it. The constructor puts a save, a label, a
 * timer and the manager into the world, and the tests read the results from those. Earn runs a
 * complete small mission and serves as the source of income for the objective that counts earned
 * money.
 */
using App.Traffic;

namespace Game.Tests.Jobs;

public sealed class MissionManagerTests : GameTest
{
    readonly PlayerSaveEntity save;
    readonly MissionLabel label;
    readonly MissionTimer timer;
    readonly MissionManager missions;

    public MissionManagerTests()
    {
        save = Place(new SaveEntities()).PlayerSave;
        (label, timer) = (Place(new MissionLabel()), Place(new MissionTimer()));
        missions = Place(new MissionManager());
    }

    [Fact]
    public void A_job_that_another_one_replaces_is_cleaned_up_once_and_its_key_opens_nothing_any_more()
    {
        var cleaned = 0;
        var old = missions.StartMission("old", () => cleaned++);
        missions.SetMapTarget(old, Vector3.One, TargetCursorType.Taxi);
        missions.SetRewards(old, 100);
        var key = missions.StartMission("new", null);

        Assert.Equal((1, null), (cleaned, missions.Target));
        // Each call with the old key has to return false. The first true would end the chain and
        // fail the test.
        Assert.False(missions.SetJobText(old, "late") || missions.SetRewards(old, 5) || missions.SetRemainTime(old, 5)
            || missions.FinishMission(old, success: true));
        // The score stays 0 although the old job had a reward of 100: being replaced does not pay.
        Assert.Equal(("new", 0), (label.Label, save.score));
        Assert.True(missions.CompareMission(key));
    }

    [Fact]
    public void Time_runs_out_once_and_nothing_is_paid()
    {
        var paid = 0;
        // The reward is read inside the event, so it must still be readable while listeners are
        // told that the mission has finished.
        missions.MissionFinished += () => paid = missions.Rewards;
        var key = missions.StartMission("in time", null);
        missions.SetRewards(key, 250);
        missions.SetRemainTime(key, 10);
        Assert.True(missions.FinishMission(key, success: true));
        Assert.Equal((250, 250, false), (save.score, paid, timer.Active));

        key = missions.StartMission("late", null);
        missions.SetRewards(key, 250);
        missions.SetRemainTime(key, 1);
        // Slightly longer than the limit of one second, so the manager has to end the mission by
        // itself. The score then stays at the 250 of the first job.
        Run(1.1f);
        Assert.False(missions.CompareMission(key));
        Assert.Equal(250, save.score);
    }

    [Fact]
    public void What_a_quest_wants_earned_adds_up_from_nothing_each_time()
    {
        var task = Place(new ObjectiveEarnMoney { earnAmount = 100 });
        task.Initialize();
        task.Activate(new(), static () => { });
        Earn(60);
        task.Deactivate();
        // The first 60 must be forgotten here. If they were kept, the next 60 would make 120 and
        // finish the task, which wants 100. Starting from nothing it has 60, and the last 40 reach
        // the goal exactly.
        task.Activate(new(), static () => { });
        Earn(60);
        Assert.Equal(GameplayObjective.State.Active, task.CurrentState);
        Earn(40);
        Assert.Equal(GameplayObjective.State.Finished, task.CurrentState);
    }

    void Earn(int money)
    {
        var key = missions.StartMission("", null);
        missions.SetRewards(key, money);
        missions.FinishMission(key, success: true);
    }
}
