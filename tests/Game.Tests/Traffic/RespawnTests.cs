/*
 * Checks what death and arrest cost the player and where he wakes up afterwards. The constructor
 * places a hero with health, the two spawn places and the services, and has the three player
 * messages noted in told as they arrive. A test then kills or arrests the hero, lets simulated
 * time pass and reads the outcome from health, save and respawner.
 */
namespace Game.Tests.Traffic;

public sealed class RespawnTests : GameTest
{
    readonly PlayerRespawner respawner = new();
    readonly CrimeManager crimes = new();
    readonly Health health = new();
    readonly List<string> told = [];
    readonly PlayerSaveEntity save;

    public RespawnTests()
    {
        World.Place(new("Hero") { Tag = Tags.Player, Components = { health, new Resetor() } });
        save = Place(new SaveEntities()).PlayerSave;
        World.Place(new("Hospital") { Tag = Tags.HospitalSpawnPosition, Transform = { LocalPosition = new(50, 0, 0) } });
        World.Place(new("Police") { Tag = Tags.PoliceSpawnPosition, Transform = { LocalPosition = new(0, 0, 50) } });
        World.Place(new("Services") { Components = { crimes, new WeaponInventory(), new RewardManager(), respawner } });
        foreach (var message in (string[])[MessageID.Player.Died, MessageID.Player.DiedLate, MessageID.Player.Respawned])
            ServiceLocator.SubscribeMessage(message, message, (_, _) => told.Add(message));
    }

    [Theory]
    [InlineData(1000, 800, 200)]
    [InlineData(150, 0, 150)]
    [InlineData(0, 0, 0)]
    public void The_dead_wake_up_at_the_hospital_and_pay_for_it(int money, int left, int lost)
    {
        // The charge is 200, or whatever there is if that is less: 1000 leaves 800, while 150
        // leaves 0 and counts 150 as lost.
        save.score = money;
        health.Kill(0, null);
        Run(3.1f);
        Assert.Equal([MessageID.Player.Died, MessageID.Player.DiedLate], told);
        // 3.1 and 2.8 seconds make 5.9, when he must still be dead; 0.3 more make 6.2, when he
        // must be alive.
        Run(2.8f);
        Assert.True(health.Dead());
        Run(0.3f);

        Assert.False(health.Dead());
        Assert.Equal(new(50, 0, 0), health.Transform.Position);
        Assert.Equal((left, lost, PlayerRespawner.RespawnType.Dead), (save.score, respawner.LostMoney, respawner.RespawnReason));
        respawner.ReturnLostItems(true, true, true);
        Assert.Equal((money, false), (save.score, respawner.HasLostItems(true, true, true)));
    }

    [Fact]
    public void The_arrested_lose_their_armour_and_come_back_once_even_if_they_die_meanwhile()
    {
        (save.score, save.armor) = (1000, 50);
        crimes.SetBusted(true);
        Run(1);
        // Death comes one second into the arrest, and must neither bring a second respawn nor send
        // him to the hospital.
        health.Kill(0, null);
        Run(10);

        Assert.Single(told, MessageID.Player.Respawned);
        Assert.Equal((800, 0, 50, false), (save.score, save.armor, respawner.LostArmor, crimes.Busted));
        Assert.Equal(new(0, 0, 50), health.Transform.Position);
    }
}
