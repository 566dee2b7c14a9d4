using Bots;

namespace Game.Tests.Quests;

public sealed class ChaseTests : GameTest
{
    [Fact]
    public void The_van_with_the_deeds_is_near_the_casino_when_the_time_is_up()
    {
        LoadQuietCity();
        World.Find<FirstErrand>()!.CancelInvokes();
        var manager = World.Find<QuestManager>()!;
        manager.StartQuest("vanWithoutNumber");
        var quest = manager.CurrentQuest!;
        var chase = quest.FindBelow<ObjectiveFollowVehicle>(includeInactive: true)!;
        var away = float.MaxValue;
        for (var seconds = 0f; seconds < 60 && quest.CurrentObjective is not ObjectiveCollect; seconds += 0.25f)
        {
            QuestPlayer.Play();
            Run(0.25f);
            if (chase.IsActive && quest.ObjectiveData.Vehicle.OrNull() is { } van)
                away = Vector3.Distance(van.Transform.Position, chase.destination!.Position);
        }
        Assert.True(quest.CurrentObjective is ObjectiveCollect, "It got away.");
        Assert.InRange(away, 0, 120);
    }
}
