/*
 * Checks that things without a visible body stay out of the way of shots and ropes: the player's
 * camera, and the walls round the edge of the world. Each test puts the unseen thing in the line
 * and looks at what lies beyond it.
 */
using App.Weapons;
using Content.City.Ground;
using Content.City.Plan;
using Content.Weapons;

namespace Game.Tests.Combat;

/// <summary>What nobody sees stops neither bullets nor rockets nor ropes.</summary>
public sealed class UnseenThingsTests : CombatTest
{
    [Fact]
    public void Bullets_fly_past_the_players_eye()
    {
        Eye.Components.Add(new ImageEffectCam());
        Eye.Transform.Position = new(0, 1.5f, 5);
        Block(new(0, 0, 10), new(4, 4, 0.4f));
        Run(0.2f);
        var shot = new RayShoot();
        World.Place(new SceneObject("Shot") { Transform = { LocalPosition = new(0, 1.5f, 0) }, Components = { shot } });
        shot.Cast();
        // The block is 0.4 deep round Z = 10, so its face is at 9.8. A ray stopped by the eye
        // would end near 5.
        Assert.Equal(9.8f, shot.AimPoint.Z, 0.05f);
    }

    [Theory]
    [InlineData(Side.South)]
    [InlineData(Side.East)]
    public void At_the_end_of_the_world_no_rope_holds_on_to_the_sky_and_no_rocket_bursts_there(Side side)
    {
        World.Place(BorderWalls.Build());
        var front = CityPlan.Border.Front(side);
        // The second coordinate of Point grows inwards, so here is 15 inside the border and
        // outwards leads over it.
        var (here, outwards) = (front.Point(0, 15), Maths.SafeNormalize(Maths.Flat(front.Point(0, -15) - front.Point(0, 15))));
        Block(here with { Y = -1 }, new(20, 1, 20));
        var hero = Meet(here);
        Eye.Transform.SetPose(here + Vector3.UnitY * 2, Maths.LookRotation(outwards + Vector3.UnitY * 0.3f));
        Run(0.5f);
        Assert.False(Of<RopeController>(hero).TryFindTargetPosition(out _));

        var rocket = Shots.Rocket(10).Instantiate(here + Vector3.UnitY * 3, Maths.LookRotation(outwards + Vector3.UnitY * 0.3f));
        // Getting 40 away from a start 15 inside means the rocket has flown about 25 past the
        // border without bursting.
        RunUntil(() => Vector3.Dot(rocket.Transform.Position - here, outwards) > 40, 3);
    }
}
