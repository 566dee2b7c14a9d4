/*
 * Plays the errand of the van through to the step after the chase, and checks that the van ends
 * near its destination with time to spare. QuestPlayer acts for the hero in quarter-second turns,
 * and only turns in which the chase is active count towards its time.
 */
using Bots;

namespace Game.Tests.Quests;

public sealed class ChaseTests : GameTest
{
    /// <summary>Metres, and seconds that a busy avenue may cost it.</summary>
    const float Parked = 9, Spare = 100;

    [Fact]
    public void The_van_with_the_deeds_parks_before_the_casino_long_before_the_time_is_up()
    {
        LoadQuietCity();
        // Cancels what FirstErrand has scheduled, so that it cannot interfere with the errand
        // started here.
        World.Find<FirstErrand>()!.CancelInvokes();
        var manager = World.Find<QuestManager>()!;
        manager.StartQuest("vanWithoutNumber");
        var quest = manager.CurrentQuest!;
        var chase = quest.FindBelow<ObjectiveFollowVehicle>(includeInactive: true)!;
        var (van, seconds, limit) = (Vector3.Zero, 0f, chase.timeLimit);
        while (quest.CurrentObjective is not ObjectiveCollect && seconds < limit)
        {
            QuestPlayer.Play();
            Run(0.25f);
            if (!chase.IsActive)
                continue;
            seconds += 0.25f;
            // Noted on every active turn, so the value left after the loop is the van's last
            // position during the chase.
            van = quest.ObjectiveData.Vehicle!.Transform.Position;
            Assert.Contains(" m", chase.ShortDecription);
        }
        Assert.IsType<ObjectiveCollect>(quest.CurrentObjective);
        Assert.InRange(Vector3.Distance(van, chase.destination!.Position), 0, Parked);
        Assert.InRange(seconds, 0, limit - Spare);
    }
}
