/*
 * Tries powers in the loaded city, where houses, pavements and the sea get in their way. The
 * constructor loads the city and finds the hero that comes with it, and Learn gives him a single
 * power in the first slot. Tests then move him to a place, let the aim and his body settle, and
 * act. Tests that cast repeatedly wait until the power neither runs nor rests before the next
 * round.
 */
using App.Effects;
using App.Powers;
using App.Weapons;
using Content.City.Plan;
using Game.Tests.City;

namespace Game.Tests.Powers;

/// <summary>Powers between the houses of the real city.</summary>
public sealed class StreetPowerTests : GameTest
{
    readonly SceneObject hero;

    public StreetPowerTests()
    {
        LoadQuietCity();
        hero = World.FindByTag(Tags.Player)!;
    }

    Ability Learn(string id)
    {
        var powers = hero.Find<AbilityManager>()!;
        // Emptied first, so that no other power he came with can interfere.
        powers.ClearAllAbilities();
        powers.SetAbility(id, 0);
        return powers.Primary!;
    }

    [Fact]
    public void Stones_come_down_where_the_hero_aims()
    {
        // Metres that their middle may be off.
        foreach (var (id, reach) in (ReadOnlySpan<(string, float)>)[("rock", 4), ("meteor", 9)])
        {
            var stone = Learn(id);
            var relay = stone.FindBelow<Q_FX_ReplaceModelOnCollision>(includeInactive: true)!;
            var end = new Vector3?();
            // Only the first contact counts, as the stone may bounce or roll on. The handler is
            // added once for each stone and shares this variable with the loop, which clears it
            // before each throw.
            relay.CollisionEnter += _ => end ??= relay.Transform.Position;
            // Two pavements and a yard make three throws for each stone.
            foreach (var place in (Vector3[])[.. DrawnPlaces.Draw(Terrain.Pavement, 2), .. DrawnPlaces.Draw(Terrain.Yard, 1)])
            {
                hero.Transform.Position = place;
                // The target follows the hero, so it needs a moment after the jump before its
                // position is worth reading.
                Run(0.5f);
                var aim = World.Find<VirtualTarget>()!.Transform.Position;
                end = null;

                stone.Activate(aim);

                RunUntil(() => end is not null);
                Assert.InRange(Vector3.Distance(end!.Value, aim), 0, reach);
                RunUntil(() => !stone.IsRunning && !stone.IsResting);
            }
        }
    }

    /// <summary>Down a street, the crosshair lies on the houses along it.</summary>
    [Fact]
    public void Whoever_looks_down_a_street_and_aims_at_a_house_there_teleports_to_it()
    {
        var teleport = Learn("teleport");
        // The two ways are about 69 and 25 units long, far more than the 4.5 allowed at the end,
        // so staying put can't pass.
        foreach (var (from, aim) in (ReadOnlySpan<(Vector3, Vector3)>)
            [(new(905, 0.05f, 689.6f), new(974.3f, 2.7f, 694)), (new(359, 0.05f, 496.8f), new(334, 3, 499))])
        {
            hero.Transform.Position = from;
            Run(0.6f);

            teleport.Activate(aim);
            Run(1.5f);

            // Compared on the flat, because the aim lies about 3 units up on the house while he
            // lands on the ground.
            Assert.InRange(Vector3.Distance(Maths.Flat(hero.Transform.Position), Maths.Flat(aim)), 0, 4.5f);
            RunUntil(() => !teleport.IsRunning && !teleport.IsResting);
        }
    }

    [Fact]
    public void A_divers_eyes_burn_while_he_lies_along_his_way()
    {
        hero.Transform.Position = new(0, CityPlan.SeaLevel - 6, CityPlan.Border.South + 60);
        RunUntil(hero.Find<SwimController>()!.IsUnderwater, 5);
        Hands.Hold(Key.W);
        // Tilts his view while he swims, so that he dives at a slant.
        Hands.MoveMouse(Input.MousePosition + new Vector2(0, -250));
        Run(1);
        var slope = hero.Transform.Forward.Y;

        Hands.Hold(Key.MouseRight);
        Run(0.5f);

        Assert.True(hero.Find<LaserEyesController>()!.Running);
        // Between about 24 and 64 degrees downwards. A level swimmer would keep his slope too, and
        // prove nothing.
        Assert.InRange(slope, -0.9f, -0.4f);
        Assert.Equal(slope, hero.Transform.Forward.Y, 0.1f);
    }

    [Fact]
    public void Burning_eyes_go_out_on_a_wall_and_burn_again_for_whoever_lets_go_of_it_to_look_hard()
    {
        var (eyes, climb) = (hero.Find<LaserEyesController>()!, hero.Find<ClimbController>()!);
        // Stands 4 units ahead, turned as he is, and reaches 30 units up from his feet, so that he
        // walks straight into it and can't climb over soon.
        World.Place(new SceneObject("Wall")
        {
            Layer = Layers.Climbable,
            Transform = { LocalPosition = hero.Transform.Position + hero.Transform.Forward * 4, LocalRotation = hero.Transform.Rotation },
            Components = { new BoxCollider { center = new(0, 15, 0), size = new(12, 30, 1) } },
        });
        // The eyes' button is down before he reaches the wall, so climbing has to put them out.
        Hands.Hold(Key.MouseRight);
        Hands.Hold(Key.W);
        RunUntil(() => climb.Running(), 6);
        Run(0.3f);
        Assert.False(eyes.Running);

        // Both are let go, because it takes a fresh press off the climb to bring the eyes back and
        // end the climbing.
        Hands.Release(Key.W);
        Hands.Release(Key.MouseRight);
        Run(0.2f);
        Hands.Hold(Key.MouseRight);

        RunUntil(() => eyes.Running, 2);
        Assert.False(climb.Running());
    }
}
