/*
 * Checks how experience turns into levels and skill points, and which messages earn it. The
 * settings object comes from the static SettingsManager and is changed in place, so the
 * constructor copies three of its values and Dispose writes them back. Each test then works with
 * 100 experience per step and 2 points per level unless it sets its own.
 */
namespace Game.Tests.Progression;

public sealed class ExperienceTests : GameTest
{
    readonly ExperienceSettings settings, usual;

    public ExperienceTests()
    {
        settings = SettingsManager.GameSettings.PlayerExpSettings;
        usual = new()
        {
            ExpPerLevel = settings.ExpPerLevel, SkillPointsPerLevel = settings.SkillPointsPerLevel,
            ExpPerOneMoneySpent = settings.ExpPerOneMoneySpent,
        };
        settings.ExpPerLevel = 100;
        settings.SkillPointsPerLevel = 2;
    }

    /// <summary>
    /// Level n begins at step * n * (n - 1) / 2. With a step of 100 the levels begin at 0, 100,
    /// 300, 600 and 1000, so 299 is still level 2. A step of 0 or -5 counts as 1, where 3
    /// experience gives level 3. The largest int reaches level 65536, which begins at 2147450880.
    /// </summary>
    [Theory]
    [InlineData(100, 0, 1)]
    [InlineData(100, 99, 1)]
    [InlineData(100, 100, 2)]
    [InlineData(100, 299, 2)]
    [InlineData(100, 300, 3)]
    [InlineData(100, 1000, 5)]
    [InlineData(1, int.MaxValue, 65536)]
    [InlineData(0, 3, 3)]
    [InlineData(-5, 3, 3)]
    public void Each_level_takes_one_step_more_than_the_last(int step, int experience, int level)
    {
        settings.ExpPerLevel = step;
        // GetLevelFromExperience counts from zero, whereas GetMinExperienceForLevel takes the
        // number counted from one.
        Assert.Equal(level, ExperienceManager.GetLevelFromExperience(experience) + 1);
        Assert.InRange(ExperienceManager.GetMinExperienceForLevel(level), 0, experience);
    }

    [Fact]
    public void Many_levels_at_once_are_one_celebration_and_all_their_points()
    {
        var hero = Heroes.Place();
        var levels = new List<object?>();
        ServiceLocator.SubscribeMessage(MessageID.Player.LevelUp, this, (_, level) => levels.Add(level));
        var points = hero.Saves.skillPoints;
        hero.ExperienceManager.AddExperience(700);

        // 700 lies between 600 and 1000, so the hero jumps from level 1 to 4. One message names
        // the final level, and three levels bring 3 * 2 = 6 points.
        Assert.Equal([4], levels);
        Assert.Equal(points + 6, hero.Saves.skillPoints);
        hero.ExperienceManager.AddExperienceToReachLevel(2);
        hero.ExperienceManager.AddExperience(int.MaxValue);
        // The sum stops at the largest int instead of wrapping round to a negative number.
        Assert.Equal(int.MaxValue, hero.ExperienceManager.Experience);
    }

    [Fact]
    public void The_hero_learns_from_buying_and_from_deaths_other_than_his_own()
    {
        var hero = Heroes.Place();
        settings.ExpPerOneMoneySpent = 0.09f;
        ServiceLocator.SendMessage(MessageID.Shop.ItemBought, this, 250);
        // 250 * 0.09 is 22.5, of which 22 is credited.
        Assert.Equal(22, hero.ExperienceManager.Experience);

        ServiceLocator.SendMessage(MessageID.Agent.Died, this, hero);
        Assert.Equal(22, hero.ExperienceManager.Experience);
        ServiceLocator.SendMessage(MessageID.Agent.Died, this);
        Assert.Equal(22 + (int)settings.ExpPerKill, hero.ExperienceManager.Experience);
    }

    public override void Dispose()
    {
        (settings.ExpPerLevel, settings.SkillPointsPerLevel, settings.ExpPerOneMoneySpent) =
            (usual.ExpPerLevel, usual.SkillPointsPerLevel, usual.ExpPerOneMoneySpent);
        base.Dispose();
    }
}
