using Content.City.Plan;

namespace Game.Tests.Waters;

public sealed class HarbourTests : GameTest
{
    [Fact]
    public void Whoever_swims_to_the_quay_climbs_out_of_the_harbour_with_one_key_held()
    {
        LoadQuietCity();
        var (hero, hands, quay) = (World.FindByTag(Tags.Player)!, new ScriptedInput(), CityLayout.Block("Harbour").Ground);
        Input.Source = hands;
        hero.Transform.SetPose(new(quay.Center.X + 35, -3, quay.South - 4), Quaternion.Identity);
        World.Find<CameraRigController>()!.LookAhead(hero.Transform);
        Run(1);
        Assert.Equal(CharacterMode.Swim, hero.Find<CharacterModesHandler>()!.GetRunningMode());

        hands.Hold(Key.W);
        RunUntil(() => hero.Transform.Position.Z > quay.South + 2);
        Assert.Equal(CharacterMode.Default, hero.Find<CharacterModesHandler>()!.GetRunningMode());
    }
}
