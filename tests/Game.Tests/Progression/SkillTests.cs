/*
 * Follows skills from the point spent to the attribute they change, across scene changes, in the
 * menu and with damaged saves. Heroes.Place gives a bare hero for most of this, while the
 * wrestling and ability tests load real scenes. Changes to attributes are read after a short Run,
 * and stored progress is checked by changing the scene and placing a hero again.
 */
namespace Game.Tests.Progression;

public sealed class SkillTests : GameTest
{
    const string Skill = "ironBody";

    [Fact]
    public void A_learned_skill_makes_the_hero_stronger_until_he_forgets_it()
    {
        var hero = Heroes.Place();
        var health = hero.Health!;
        // With no points the upgrade is refused.
        Assert.False(hero.SkillsManager.TryUpgrade(Skill, out _));

        hero.Saves.skillPoints = 4;
        // Three upgrades raise the maximum from 500 to 550, 600 and 675, at one point each.
        // Current health is a share, so 1 means that it grows along with the maximum.
        foreach (var maximum in (float[])[550, 600, 675])
        {
            Assert.True(hero.SkillsManager.TryUpgrade(Skill, out var skill));
            Run(Picture);
            Assert.Equal((maximum, 1), (health.MaxHealth, health.GetCurrentHealth()));
            Assert.Equal(maximum < 675, skill.CanUpgrade);
        }
        // One point is left, so this refusal comes from the skill being at its top level and must
        // not cost anything.
        Assert.False(hero.SkillsManager.TryUpgrade(Skill, out _));
        Assert.Equal(1, hero.Saves.skillPoints);

        hero.SkillsManager.ResetSkills();
        Run(Picture);
        // The reset refunds the three spent points: 1 + 3 = 4.
        Assert.Equal((500, 1, 4), (health.MaxHealth, health.GetCurrentHealth(), hero.Saves.skillPoints));
        Assert.Null(hero.SkillsManager.GetSkill(Skill));
    }

    [Fact]
    public void A_skill_helps_in_the_next_scene_too()
    {
        var hero = Heroes.Place();
        hero.Saves.skillPoints = 1;
        hero.SkillsManager.TryUpgrade("heavyHands", out _);
        ChangeScene();

        // The value is read from a second hero, placed after the change of scene, so it can only
        // come from what was kept of the first one's progress.
        Assert.Equal(0.15f, Heroes.Place().GetAttributeValuePercentual(AttributeType.MeleeDamage), 0.001f);
    }

    [Fact]
    public void A_skill_lowers_prices_in_the_menu_too()
    {
        var player = Place(new SaveEntities()).PlayerSave;
        // The record already has an entry for a skill nobody has learned, so its level can be set
        // directly. At level 2 a price of 100 falls to 90.
        player.skills.Find(static skill => skill.SettingsID == "haggler")!.Level = 2;
        player.Save(includeChildren: true);

        SceneLoader.Load(SceneNames.MenuScene);
        Assert.Equal(90, App.Clothing.ClothesManagerBase.GetFinalClothesPrice(new App.Clothing.ClothesItem { price = 100 }));
    }

    [Fact]
    public void A_damaged_record_gives_the_nearest_sound_hero()
    {
        var player = Place(new SaveEntities()).PlayerSave;
        player.experience = -5000;
        player.skillPoints = -3;
        player.skills.Find(skill => skill.SettingsID == Skill)!.Level = 900;
        player.Save();
        ChangeScene();

        var hero = Heroes.Place();
        Run(Picture);
        // Negative experience and points become 0, which is level 1, and a skill level of 900 is
        // cut to the highest, giving 675 health. Each of the three damaged values leaves one
        // warning.
        Assert.Equal((0, 1, 0), (hero.ExperienceManager.Experience, hero.ExperienceManager.Level, hero.Saves.skillPoints));
        Assert.Equal(675, hero.Health!.MaxHealth, 0.01f);
        Assert.Equal(3, Log.Entries.Count(entry => entry.Level == LogLevel.Warning));
    }

    /// <summary>At the wheel, too.</summary>
    [Fact]
    public void Whoever_has_learned_wrestling_knows_every_grab()
    {
        LoadQuietCity();
        var player = ServiceLocator.GetPlayerModel();
        player.HeroObject!.Find<CarDriver>()!.RunDirectlySitting(Resources.Load<SceneObject>("Vehicles/saloon")!
            .Instantiate(player.Transform!.Position + player.Transform.Forward * 4, player.Transform.Rotation).Find<VehicleComponents>()!);
        Run(0.5f);
        var hero = player.Agent!;
        // The loop's condition does the upgrading and ends it at the first refusal. The ten points
        // are there so that the top level is reached before they run out.
        for (hero.Saves.skillPoints = 10; hero.SkillsManager.TryUpgrade("wrestling", out _);)
            Run(Picture);
        var grabs = Resources.Load<FightMovementDefinitions>("Settings/FightMovements")!.grabDefinitions;
        Assert.Equal(grabs.Max(static grab => grab.unlockedAtSkillLevel), hero.GetAttributeValue(AttributeType.CombatMovesLevel));
    }

    /// <summary>
    /// The bonus is cut to a whole number before it is added: -50 percent of 999 is -499.5, cut to
    /// -499, which leaves 500. Cutting the sum instead would give 499.
    /// </summary>
    [Theory]
    [InlineData(1000, 15, true, 1150)]
    [InlineData(999, -50, true, 500)]
    [InlineData(3, 2, false, 5)]
    public void Bonuses_drop_what_is_less_than_one(int total, float change, bool isPercentual, int result)
    {
        // No hero has been placed yet, and the total comes back unchanged.
        Assert.Equal(total, SkillBonusProvider.GetResultWithSkillBonus(total, AttributeType.JobReward, isPercentual));
        var attributes = Heroes.Place().Attributes!;
        var bonus = new Bonus(new() { Attribute = AttributeType.JobReward, Value = change, IsPercentual = isPercentual });
        attributes.Register(bonus);
        // Registering the same bonus twice must count once; otherwise 1000 would become 1300
        // instead of 1150.
        attributes.Register(bonus);
        Run(Picture);
        Assert.Equal(result, SkillBonusProvider.GetResultWithSkillBonus(total, AttributeType.JobReward, isPercentual));
    }

    /// <summary>
    /// Adds its one change to the list it is handed and leaves the other entries alone.
    /// </summary>
    sealed record Bonus(AttributeData Change) : IAttributeModifier
    {
        public void GetModifiers(List<AttributeData> list) => list.Add(Change);
    }

    [Fact]
    public void A_new_hero_hurls_lifts_and_opens_a_black_hole()
    {
        SceneLoader.Load("ProvingGround");
        Run(0.3f);
        // Order matters here as well as content, and an empty slot would make the test fail at the
        // null-forgiving read.
        Assert.Equal(["hurl", "lift", "blackHole"],
            ServiceLocator.GetPlayerModel().Agent!.AbilityManager!.ActiveAbilities.Select(static power => power!.Settings.id));
    }
}
