using App.Effects;
using App.Powers;
using App.Weapons;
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
            relay.CollisionEnter += _ => end ??= relay.Transform.Position;
            foreach (var place in (Vector3[])[.. DrawnPlaces.Draw(Terrain.Pavement, 2), .. DrawnPlaces.Draw(Terrain.Yard, 1)])
            {
                hero.Transform.Position = place;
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
        foreach (var (from, aim) in (ReadOnlySpan<(Vector3, Vector3)>)
            [(new(905, 0.05f, 689.6f), new(974.3f, 2.7f, 694)), (new(359, 0.05f, 496.8f), new(334, 3, 499))])
        {
            hero.Transform.Position = from;
            Run(0.6f);

            teleport.Activate(aim);
            Run(1.5f);

            Assert.InRange(Vector3.Distance(Maths.Flat(hero.Transform.Position), Maths.Flat(aim)), 0, 4.5f);
            RunUntil(() => !teleport.IsRunning && !teleport.IsResting);
        }
    }
}
