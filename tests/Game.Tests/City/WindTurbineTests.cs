/*
 * Puts a hero near a turning turbine; the wait for him to drift from x 12 below 10 is the only
 * check.
 */
using Content.City.Landmarks;
using Game.Tests.Player;

namespace Game.Tests.City;

public sealed class WindTurbineTests : HeroTest
{
    [Fact]
    public void Whoever_flies_where_a_wind_turbine_turns_is_swept_along_by_its_blades()
    {
        World.Place(WindTurbine.Build());
        var hero = Meet(new(12, 40, 2.4f)).Transform;
        Press(Key.F);
        RunUntil(() => hero.Position.X < 10, 9);
    }
}
