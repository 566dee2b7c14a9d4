/*
 * Seats the hero in a walking or tracked machine close to a wall, lets him leave with E and checks
 * that he isn't put through it.
 */
namespace Game.Tests.Vehicles;

public sealed class GettingOutAtAWallTests : YardTest
{
    [Theory]
    [InlineData("mech", -1.4f)]
    [InlineData("tank", -1.8f)]
    public void Whoever_leaves_a_machine_beside_a_garden_wall_stands_on_its_own_side_of_it(string id, float wall)
    {
        var machine = Put(id);
        // Half a metre thick and centred 0.25 m further out, so its near face is exactly at the
        // given x.
        World.Place(new SceneObject("Wall") { Layer = Layers.Climbable, Transform = { LocalPosition = new(wall - 0.25f, 1.5f, 0) },
            Components = { new BoxCollider { size = new(0.5f, 3, 30) } } });
        Take(machine);
        Run(0.5f);
        Press(Key.E);
        Run(1);
        Assert.False(machine.Driver.Exists());
        Assert.True(Hero.Transform.Position.X > wall, $"He stands at {Hero.Transform.Position}, behind the wall.");
    }
}
