/*
 * Tests the conditions that decide whether a boss may use an attack, and the warning time his
 * attacks give. Small trees of And and Or are built from distance conditions with a known answer,
 * initialised with a living boss and asked about the hero. The cooldown is tested on a real
 * attack, and the gestures are read from the animator of the boss's prefab without a fight.
 */
using App.Bosses;

namespace Game.Tests.Bosses;

public sealed class ConditionTests : BossTest
{
    /// <summary>
    /// The hero is far nearer than 900 m, so this condition is true. With not it turns false.
    /// </summary>
    static AttackConditionBase Holds(bool not = false) => new DistanceCondition { Distance = 900, Not = not };

    /// <summary>
    /// The same distance asked the other way round: nobody here is 900 m away, so it is false, and
    /// true with not.
    /// </summary>
    static AttackConditionBase Fails(bool not = false) =>
        new DistanceCondition { mode = DistanceComparsion.HigherOrEqual, Distance = 900, Not = not };

    /// <summary>
    /// An empty And is true and an empty Or is false. Not turns the joined result round: Holds and
    /// Fails give false, negated true. The last row nests an Or whose two parts are both false, so
    /// the And around it is false too.
    /// </summary>
    public static TheoryData<LogicOperatorBase, bool> Trees => new()
    {
        { new And(), true }, { new Or(), false },
        { new And { conditions = [Holds(), Holds()] }, true }, { new And { conditions = [Holds(), Fails()] }, false },
        { new Or { conditions = [Fails(), Holds()] }, true }, { new And { conditions = [Holds(), Fails(not: true)] }, true },
        { new And { Not = true, conditions = [Holds(), Fails()] }, true },
        { new And { conditions = [new Or { conditions = [Fails(), Holds(not: true)] }] }, false },
    };

    [Theory]
    [MemberData(nameof(Trees), DisableDiscoveryEnumeration = true)]
    public void Trees_join_and_negate(LogicOperatorBase tree, bool expected)
    {
        var boss = Call("karcinomorph");
        // The conditions are bound to the boss and his target manager before Validate is asked.
        tree.Initialize(boss, null, boss.Find<BossAIController>()!.BossTargetManager, null);

        Assert.Equal(expected, tree.Validate(Hero));
    }

    [Fact]
    public void An_attack_rests_after_it_was_used()
    {
        var boss = Call("karcinomorph");
        var manager = boss.Find<BossAIController>()!.SpecialAttacksManager;
        var charge = boss.SpecialAttacks[0];
        var cooldown = charge.attackConditions!.conditions.OfType<CooldownCondition>().Single();
        // The cooldown is waited out first, so that the condition is known to hold and only
        // SetSpecialAttack can make it fail.
        Run(cooldown.CooldownTime);
        Assert.True(cooldown.Validate(Hero));

        manager.SetSpecialAttack(charge);

        Assert.False(cooldown.Validate(Hero));
    }

    [Theory]
    [InlineData("karcinomorph")]
    [InlineData("twinsting")]
    [InlineData("gravelKing")]
    public void Every_attack_can_be_seen_coming(string id)
    {
        var animator = SettingsManager.BossSettings[id]!.prefab!.Instantiate().Find<Animator>()!;

        Assert.All(animator.FindScripts<BossAttackBehaviour>(), static blow => Assert.True(blow.attackTime >= 0.7f));
        // Casting times are kept by Id, because a spell or charge has its warning in a separate
        // gesture. A spell without a matching gesture fails at the lookup, and two gestures with
        // one Id fail here.
        var gestures = animator.FindScripts<BossMagicCastingBehaviour>()
            .ToDictionary(static gesture => gesture.Id, static gesture => gesture.CastingTime);
        Assert.All(animator.FindScripts<BossMagicBehaviour>(), magic => Assert.True(gestures[magic.Id] >= 0.7f));
        Assert.All(animator.FindScripts<BossChargeBehaviuor>(), charge => Assert.True(gestures[charge.Id] >= 0.7f));
    }
}
