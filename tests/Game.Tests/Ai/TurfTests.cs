/*
 * Moves the hero by hand to three distances from a turf in the quiet city: about 85 metres, 5 and
 * 200. Its men must be there and calm, then all be angry, then be gone.
 */
using App.Spawn;

namespace Game.Tests.Ai;

public sealed class TurfTests : GameTest
{
    [Fact]
    public void Those_to_whom_a_corner_belongs_are_there_before_the_hero_and_turn_on_him_when_he_comes_near()
    {
        LoadQuietCity();
        var (turf, hero) = (World.Find<Turf>()!, World.FindByTag(Tags.Player)!);
        hero.Transform.Position = turf.Transform.Position + new Vector3(-4, 0.1f, -85);
        // The full count also matters later, since TrueForAll would hold for an empty list.
        RunUntil(() => Men().Count == turf.men.Length);
        Run(2);
        Assert.DoesNotContain(Men(), IsAngry);

        hero.Transform.Position = turf.Transform.Position + new Vector3(-1, 0.1f, -5);
        RunUntil(() => Men().TrueForAll(IsAngry));

        hero.Transform.Position = turf.Transform.Position + new Vector3(-4, 0.1f, -200);
        RunUntil(() => Men().Count == 0);
        Assert.Empty(Log.Errors);
    }

    /// <summary>
    /// Asked anew each time, because the men come and go with the hero's distance.
    /// </summary>
    static List<AttackNearbyPlayer> Men() => World.FindAll<AttackNearbyPlayer>();

    static bool IsAngry(AttackNearbyPlayer man) => man.Find<FightAIModule>()!.Enabled || man.Find<ShotAIModule>()!.Enabled;
}
