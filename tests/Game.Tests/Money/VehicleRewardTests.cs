/*
 * Checks in the loaded city that each army vehicle of the reward can be delivered near the hero.
 */
namespace Game.Tests.Money;

public sealed class VehicleRewardTests : GameTest
{
    [Fact]
    public void With_much_luck_something_of_the_army_stands_beside_the_hero_who_comes_back_to_life()
    {
        LoadQuietCity();
        var (reward, hero) = (World.Find<RewardManager>()!.vehicleReward, ServiceLocator.GetPlayerModel().Transform!);
        // A chance of 1 takes luck out of Choose.
        reward.armyRewardChance = 1;
        Assert.NotEmpty(reward.armyVehicles);
        foreach (var id in reward.armyVehicles)
        {
            // With one id in the list the choice is certain, so each vehicle gets its turn.
            reward.armyVehicles = [id];
            Assert.NotNull(reward.Choose());
            reward.Deliver();
            Run(2);
            var gift = World.FindAll<VehicleComponents>().Find(vehicle => vehicle.Settings?.ID == id
                && Vector3.Distance(vehicle.Transform.Position, hero.Position) < 32)!;
            // It must stand upright after two seconds, with neither it nor the hero hurt.
            Assert.True(gift.Transform.Up.Y > 0.9f && gift.health!.GetCurrentHealth() == 1 && hero.Find<Health>()!.GetCurrentHealth() == 1);
        }
        Assert.Empty(Log.Errors);
    }
}
