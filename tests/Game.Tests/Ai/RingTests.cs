/*
 * Lets two gangsters fight without the hero and checks that blows land and that a changed target
 * stays. The test itself sets the target of the fighting module, because Fighter switches off what
 * would otherwise decide for them.
 */
using App.Minigames;

namespace Game.Tests.Ai;

/// <summary>Two who fight each other and not the hero.</summary>
public sealed class RingTests : StreetLifeTest
{
    [Fact]
    public void A_fighter_strikes_his_opponent_and_a_calmed_one_stays_calm_when_an_old_opponent_dies()
    {
        var (fighter, opponent) = (Fighter(new(0, 0, 14)), Fighter(new(0, 0, 18)));
        var fists = fighter.FindBelow<FighterFightAIModule>()!;
        fists.Target = opponent;
        RunUntil(() => opponent.Find<Health>()!.GetCurrentHealth() < 1, 20);

        // No target must end the fight. The hero then becomes the new one, and the death of the
        // former opponent may not clear him.
        fists.Target = null;
        Run(0.5f);
        Assert.False(fighter.Find<AdvancedFightController>()!.Running());
        fists.Target = Hero;
        opponent.Find<Health>()!.Kill(DamageTypes.Punch, null);
        Run(0.5f);
        Assert.Equal(Hero, fists.Target);
    }

    static SceneObject Fighter(Vector3 at)
    {
        var person = Citizen("Gangster", at);
        person.Add<BaseFighter>();
        // Both are enemies by tag, so without this their blows would not count against each other.
        person.FindBelow<AttackZone>(includeInactive: true)!.targetTags = [Tags.Enemy];
        // Somebody else decides for him.
        person.FindBelow<AITransitions>()!.Enabled = person.FindBelow<FreeWalkAIModule>()!.Enabled = false;
        person.FindBelow<AttackZone>(includeInactive: true)!.Object.Active = true;
        person.FindBelow<AITransitions>()!.Object.Add<FighterFightAIModule>();
        return person;
    }
}
