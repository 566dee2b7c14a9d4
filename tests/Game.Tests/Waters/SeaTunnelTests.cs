/*
 * Takes the hero on foot, by vehicle and as a ragdoll through the tunnel under the sea. Tunnel and
 * sea are both built, since the tunnel has to keep out water that is really there. Positions come
 * from SeaTunnel.Ground: the way down starts at its North and leads to smaller z, towards its
 * South.
 */
using Content.City.Ground;
using Content.City.Landmarks;
using Game.Tests.Player;

namespace Game.Tests.Waters;

public sealed class SeaTunnelTests : HeroTest
{
    [Fact]
    public void One_walks_down_to_the_sea_bed_without_getting_wet()
    {
        World.Place(SeaTunnel.Build());
        World.Place(Sea.Build());
        var ground = SeaTunnel.Ground;
        Block(new(ground.Center.X, -1, 250), new(40, 1.15f, 28));
        var hero = Meet(ground.Center with { Y = 0.2f, Z = ground.North + 1 });
        var swim = Of<SwimController>(hero);
        // The eye is turned to the south, so W leads him down from North + 1 to South + 6.
        Eye.Transform.Rotation = Maths.Euler(0, 180);
        Hands.Hold(Key.W);
        RunUntil(() =>
        {
            // Asserted inside the condition, so swimming for a moment on the way fails and not
            // only at the end.
            Assert.False(swim.Running(), $"He swims at {hero.Transform.Position}.");
            return hero.Transform.Position.Z < ground.South + 6;
        }, 30);
        Assert.InRange(hero.Transform.Position.Y, -8, -5);
        Assert.True(WaterManager.IsInsideUnderwaterBlocker(hero.Transform.Position));
        Assert.False(WaterManager.IsInsideUnderwaterBlocker(hero.Transform.Position + Vector3.UnitY * 4), "Over its roof it is dry.");

        // A step of 8 to the side takes him out of the dry place, and there he has to swim. It
        // proves that the sea around is wet.
        hero.Transform.Position += Vector3.UnitX * 8;
        RunUntil(swim.Running);
    }

    [Theory]
    [InlineData("saloon")]
    [InlineData("tank")]
    [InlineData("van")]
    [InlineData("bus")]
    public void Whoever_drives_down_drives_up_again(string id)
    {
        World.Place(SeaTunnel.Build());
        World.Place(Sea.Build());
        var ground = SeaTunnel.Ground;
        Block(new(ground.Center.X, -1, 250), new(40, 1.15f, 28));
        var hero = Meet();
        var vehicle = Resources.Load<SceneObject>("Vehicles/" + id)!
            .Instantiate(ground.Center with { Y = 0.3f, Z = ground.North + 5 }, Maths.Euler(0, 180)).Find<VehicleComponents>()!;
        Run(0.5f);
        VehicleDrivers.Of(hero, vehicle.type)!.RunDirectlySitting(vehicle);
        Run(0.5f);
        Hands.Hold(Key.W);
        RunUntil(() => vehicle.Transform.Position.Z < ground.South + 35, 10);
        Hands.Release(Key.W);
        Hands.Hold(Key.S);
        // It turned back at South + 35 or below, so in reverse it has to climb more than 10 along
        // the slope.
        RunUntil(() => vehicle.Transform.Position.Z > ground.South + 45, 20);
        // Whoever was thrown out by water on the way would no longer be its driver.
        Assert.True(vehicle.Driver == hero.Transform);
    }

    [Fact]
    public void Whoever_is_knocked_down_in_it_gets_up_in_it()
    {
        World.Place(SeaTunnel.Build());
        World.Place(Sea.Build());
        var ground = SeaTunnel.Ground;
        var hero = Meet(ground.Center with { Y = -6.5f, Z = ground.South + 6 });
        Run(1);
        // The height is read after a second, when he has settled on the floor. Getting up on the
        // roof or below would miss it by more than 0.5.
        var (floor, body) = (hero.Transform.Position.Y, Of<RagdollHelper>(hero));
        body.Ragdolled = true;
        Run(1);
        RunUntil(() => !body.VeryRagdolled, 12);
        Assert.Equal(floor, hero.Transform.Position.Y, 0.5f);
    }
}
