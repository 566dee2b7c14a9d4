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
        if (where == "in flight")
            Hands.Tap(Key.F);
        else if (where == "in the sea")
            hero.Transform!.Position = new(300, -2, -60);
        else
            hero.HeroObject!.Find<CarDriver>()!.RunDirectlySitting(Resources.Load<SceneObject>("Vehicles/saloon")!
                .Instantiate(hero.Transform!.Position + hero.Transform.Forward * 4, hero.Transform.Rotation).Find<VehicleComponents>()!);
        Run(1);
        hero.Agent!.ExperienceManager.AddExperience(1000);
        Run(0.3f);
        Assert.Contains(World.Find<HUDText>()!.FindAllBelow<Label>(), static line => line.text.Contains("K spends your skill point"));

        Hands.Tap(Key.K);
        Run(0.3f);
        Assert.Equal(PanelType.Skills, World.Find<ViewsManager>()!.GetActiveView()!.GetViewType());
    }
}
