/*
 * Checks that the HUD tells of a new skill point and that the key it names opens the skills panel,
 * whether the hero is in the city, in a shop or at a minigame. Each test brings him into a
 * situation, calls Rise to give him experience, reads the HUD through IsTold and finally presses
 * the key through OpenSkills.
 */
using App.Minigames.HairDressing;

namespace Game.Tests.Progression;

public sealed class SkillPointTests : GameTest
{
    [Theory]
    [InlineData("at the wheel")]
    [InlineData("in flight")]
    [InlineData("in the sea")]
    public void The_key_that_is_named_after_a_new_level_opens_the_skills(string where)
    {
        LoadQuietCity();
        var hero = ServiceLocator.GetPlayerModel();
        // The last branch, a saloon placed four metres ahead with the hero put straight into its
        // seat, serves for the wheel and for any name the other two do not match.
        if (where == "in flight")
            Hands.Tap(Key.F);
        else if (where == "in the sea")
            hero.Transform!.Position = new(300, -2, -60);
        else
            hero.HeroObject!.Find<CarDriver>()!.RunDirectlySitting(Resources.Load<SceneObject>("Vehicles/saloon")!
                .Instantiate(hero.Transform!.Position + hero.Transform.Forward * 4, hero.Transform.Rotation).Find<VehicleComponents>()!);
        Run(1);
        Rise();
        Assert.True(IsTold());
        OpenSkills();
    }

    [Fact]
    public void Whoever_rises_in_a_shop_reads_of_that_key_when_it_does_something_again()
    {
        LoadQuietCity();
        var zone = World.FindAll<ShoppingZone>().Find(static zone => zone.GetPanelType() == PanelType.GunShop)!.Transform;
        ServiceLocator.GetPlayerModel().Transform!.SetPose(zone.Position + new Vector3(0, 0.2f, 0), zone.Rotation);
        Run(0.5f);
        Press(Key.E);
        Rise();
        // While the shop is open the hint must be held back, not lost: after Escape it has to
        // appear within three seconds, and the key has to work then.
        Assert.False(IsTold());
        Press(Key.Escape);
        RunUntil(IsTold, 3);
        OpenSkills();
    }

    [Fact]
    public void A_hairdresser_can_spend_his_skill_point_at_once()
    {
        SceneLoader.Load(SceneNames.HairdressingSaloonScene);
        RunUntil(static () => World.Find<SaloonManager>()!.GameState == GameState.Play);
        Rise();
        Assert.True(IsTold());
        OpenSkills();
        // Leaving the skills must lead back to the minigame's own view.
        Press(Key.Escape);
        Assert.True(World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.HairDresseingGame));
    }

    static void Rise()
    {
        // 1000 is meant to be enough for at least one level under the settings in force, as this
        // class does not change them. The wait gives the HUD time to react.
        ServiceLocator.GetPlayerModel().Agent!.ExperienceManager.AddExperience(1000);
        Run(0.3f);
    }

    /// <summary>
    /// Searches the labels for the sentence itself, so rewording the hint means changing this text
    /// too.
    /// </summary>
    static bool IsTold() =>
        World.Find<HUDText>()!.FindAllBelow<Label>().Exists(static line => line.text.Contains("K spends your skill point"));

    void OpenSkills()
    {
        Press(0.3f, Key.K);
        Assert.True(World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.Skills));
    }
}
