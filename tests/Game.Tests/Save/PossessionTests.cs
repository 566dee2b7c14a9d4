/*
 * Loads single possessions (garage, gun, dog and skill) straight from hand-written preferences,
 * without a whole player save around them. The cases concern values in an older form, values that
 * are missing and values below what the edition grants.
 */
namespace Game.Tests.Save;

public sealed class PossessionTests : GameTest
{
    [Fact]
    public void A_garage_of_an_older_game_takes_its_one_vehicle_along()
    {
        Preferences.SetString("root>garage2|Param:prefabTid", "taxi");

        Assert.Equal(["taxi"], Loaded().Vehicles);
        // A second load from the same preferences must again give one taxi, neither two nor none.
        Assert.Equal(["taxi"], Loaded().Vehicles);

        static GarageSaveEntity Loaded()
        {
            var garage = new GarageSaveEntity("root", 2);
            garage.Load();
            return garage;
        }
    }

    /// <summary>
    /// Nothing is stored for these guns, so the result is the default: grenades and sticky rockets
    /// count as bought from the start.
    /// </summary>
    [Theory]
    [InlineData(GunType.Pistol, false)]
    [InlineData(GunType.Chainsaw, false)]
    [InlineData(GunType.Grenade, true)]
    [InlineData(GunType.StickyRocket, true)]
    public void What_is_thrown_need_not_be_bought(GunType type, bool isOwned)
    {
        var gun = new GunSaveEntity("root", "gun", type);
        gun.Load();
        Assert.Equal(isOwned, gun.buyed);
    }

    /// <summary>
    /// Both texts mean the same moment in UTC; the second form puts the month first and names no
    /// zone.
    /// </summary>
    [Theory]
    [InlineData("2026-05-01 12:00:30Z")]
    [InlineData("05/01/2026 12:00:30")]
    public void A_dead_dog_comes_back_at_its_time_also_from_an_older_save(string stored)
    {
        Preferences.SetString("root>husky|Param:reviveTime", stored);
        var dog = new DogSaveEntity("root", "husky");
        dog.Load();
        Assert.True(dog.IsDead);
        Assert.Equal(new DateTime(2026, 5, 1, 12, 0, 30, DateTimeKind.Utc), dog.ReviveTime);

        Clock.Source = new SetClock();
        dog.SetReviveTime(30);
        dog.Save();
        // Saving uses the first form, whichever one was loaded. The clock set above stands at
        // 12:00:00, to which the 30 seconds are added.
        Assert.Equal("2026-05-01 12:00:30Z", Preferences.GetString("root>husky|Param:reviveTime"));
        dog.SetReviveTime(0);
        // A revival due right now already counts as alive.
        Assert.False(dog.IsDead);
    }

    /// <summary>
    /// The level is the higher of the free and the stored one. Resetting returns the levels lost
    /// and goes down to the free level only: with 2 free and 4 stored, the upgrade gives 5 and the
    /// reset returns 5 - 2 = 3.
    /// </summary>
    [Theory]
    [InlineData(2, null, 2, 1)]
    [InlineData(0, null, 0, 1)]
    [InlineData(3, 1, 3, 1)]
    [InlineData(2, 4, 4, 3)]
    public void A_skill_never_falls_below_what_the_edition_gives(int free, int? stored, int level, int lostAfterUpgrade)
    {
        if (stored is { } value)
            Preferences.SetInt("root>skill|Param:Level", value);
        var skill = new SkillSaveEntity("root", "skill", free);
        skill.Load();
        Assert.Equal((level, free > 0), (skill.Level, skill.IsAlwaysLearned));

        skill.UpgradeLevel();
        Assert.Equal(lostAfterUpgrade, skill.ResetLevel());
        Assert.Equal(free, skill.Level);
    }
}
