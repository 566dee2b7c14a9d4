/*
 * Checks that people, on foot or on a gyroboard, are switched off within a second near the
 * objective of one quest, while those further away stay active. Send makes each person, and the
 * quest has to be started first because its objective gives the place.
 */
using App.Spawn;

namespace Game.Tests.Traffic;

public sealed class DesertedPlaceTests : GameTest
{
    [Fact]
    public void Neither_walkers_nor_riders_cross_the_meadow_of_the_last_fight()
    {
        LoadQuietCity();
        // Cancelled before the quest starts, so that nothing FirstErrand has scheduled can come in
        // between.
        World.Find<FirstErrand>()!.CancelInvokes();
        var manager = World.Find<QuestManager>()!;
        manager.StartQuest("theBayRemembers");
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        var meadow = manager.CurrentQuest!.CurrentObjective!.Position;
        Resetor[] onIt = [Send(meadow, isRiding: false), Send(meadow + Vector3.UnitX * 5, isRiding: true)];
        // These two must remain, so the test fails if the emptied area reaches 62 m.
        Resetor[] beside = [Send(meadow + Vector3.UnitX * 62, isRiding: false), Send(meadow + Vector3.UnitX * 66, isRiding: true)];
        Run(1);
        Assert.All(onIt, static person => Assert.False(person.Object.ActiveInHierarchy));
        Assert.All(beside, static person => Assert.True(person.Object.ActiveInHierarchy));
    }

    static Resetor Send(Vector3 place, bool isRiding)
    {
        var person = World.Find<HumanSpawner>()!.Spawn(EnemyType.Civil, place, isWalking: true, force: false)!;
        if (isRiding)
        {
            var board = Resources.Load<SceneObject>("Vehicles/gyroboard")!.Instantiate(place, Quaternion.Identity);
            board.BelongsToTraffic = true;
            VehicleDrivers.Of(person, VehicleType.Gyroboard)!.RunDirectlySitting(board.Find<VehicleComponents>()!);
        }
        return person;
    }
}
