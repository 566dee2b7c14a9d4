/*
 * Puts the hero on a roof or high in the air as if he had left a helicopter, and checks where his
 * dog turns up. The messages for getting in and out make the dog go and come back, so he must be
 * moved between the two. He then comes down, and the dog has to be near him or on the ground.
 */
namespace Game.Tests.Dogs;

public sealed class DogOnARoofTests : GameTest
{
    [Fact]
    public void A_dog_that_got_out_on_a_roof_is_with_his_master_soon_after_he_went_down()
    {
        LoadQuietCity(withDog: true);
        var (hero, dog) = (ServiceLocator.GetPlayerModel(), World.Find<DogManager>()!.Dogs[0]);
        // The ray goes from a height of 120 down to -10, so it meets the topmost thing at that
        // place.
        Assert.True(PhysicsQuery.Ray(new Vector3(300, 120, 605), -Vector3.UnitY, out var roof, 130, triggers: Triggers.Ignore));
        // As if he had come in a helicopter.
        ServiceLocator.SendMessage(MessageID.Player.VehicleEnter, hero.HeroObject);
        Run(4.3f);
        hero.Transform!.Position = roof.Point + Vector3.UnitY * 0.2f;
        Run(0.3f);
        ServiceLocator.SendMessage(MessageID.Player.VehicleLeave, hero.HeroObject);
        Run(1);
        // Higher than 10 shows that it really stands on the roof; otherwise the way down would
        // prove nothing.
        Assert.True(dog.Object.Active && dog.Position.Y > 10);

        hero.Transform.Position = new(300, 0.3f, 598.5f);
        Run(8);
        Assert.InRange(Vector3.Distance(dog.Position, hero.Transform.Position), 0, 6);
    }

    [Fact]
    public void Whoever_jumps_out_of_a_helicopter_finds_his_dog_on_the_ground()
    {
        LoadQuietCity(withDog: true);
        var (hero, dog) = (ServiceLocator.GetPlayerModel(), World.Find<DogManager>()!.Dogs[0]);
        ServiceLocator.SendMessage(MessageID.Player.VehicleEnter, hero.HeroObject);
        Run(4.3f);
        hero.Transform!.Position += Vector3.UnitY * 50;
        ServiceLocator.SendMessage(MessageID.Player.VehicleLeave, hero.HeroObject);
        Run(1.5f);
        // While he is still falling, the dog isn't shown in the air beside him. It is awaited next
        // and must then be at street level.
        Assert.False(dog.Object.Active);
        RunUntil(() => dog.Object.Active);
        Assert.InRange(dog.Position.Y, -1, 1);
    }
}
