/*
 * Plays out bare-handed fights and checks the blows, the distance kept, the raised fists, the
 * pause on a hit and the choice of target. The hero comes from Meet, somebody is placed near him,
 * and 0.3 seconds pass before the first blow. Where a grab would spoil the result, debugIndex is
 * set to NoGrab before that. Results are read from damage events, health or bone positions, so
 * handlers are attached before the blow they count.
 */
using App.Fighting;
using Content.Yard.Range;

namespace Game.Tests.Combat;

public sealed class FistFightTests : CombatTest
{
    /// <summary>There are fewer, so the hero strikes whatever luck says.</summary>
    const int NoGrab = 99;

    [Theory]
    [InlineData(false, 1, 1)]
    [InlineData(true, 2, 9)]
    public void A_tap_is_one_blow_and_holding_the_button_goes_on(bool holds, int least, int most)
    {
        var (hero, other) = (Meet(), Opponent(new(0, 0, 1), health: 1000));
        Of<AdvancedFightController>(hero).debugIndex = NoGrab;
        Run(0.3f);
        var hits = 0;
        // Only punches in the hero's name count, so harm of another kind doesn't blur the number.
        other.Find<Health>()!.OnDamage += (_, type, by) => hits += type == DamageTypes.Punch && by == hero ? 1 : 0;

        Hands.Hold(Key.MouseLeft);
        // A tap lasts 0.04 seconds and then gets 1.6 seconds of waiting, time enough for an
        // unwanted second blow to land and be counted.
        Run(holds ? 1.6f : 0.04f);
        Hands.Release(Key.MouseLeft);
        Run(holds ? 0 : 1.6f);

        Assert.InRange(hits, least, most);
    }

    [Fact]
    public void Whoever_stands_too_close_makes_room_for_his_fists()
    {
        var (hero, other) = (Meet(), Opponent(new(0, 0, 0.6f), health: 1000));
        Of<AdvancedFightController>(hero).debugIndex = NoGrab;
        Run(0.3f);
        Hands.Hold(Key.MouseLeft);
        Run(0.4f);
        // Height is left out. They begin 0.6 apart, so at least 0.25 must be gained within 0.4
        // seconds.
        Assert.InRange(Maths.Flat(other.Transform.Position - hero.Transform.Position).Length(), 0.85f, 1.2f);
    }

    [Fact]
    public void The_fists_come_down_four_seconds_after_the_last_target_is_gone()
    {
        var (hero, other) = (Meet(), Opponent(new(0, 0, 1)));
        Run(0.3f);
        Press(Key.MouseLeft);
        Run(1.5f);
        other.DestroyNow();
        Run(3);
        // Still up 3 seconds after the target went, down at 5.5: the two checks enclose the four
        // seconds from both sides.
        Assert.True(Of<AdvancedFightController>(hero).Running());

        Run(2.5f);

        Assert.False(Of<AdvancedFightController>(hero).Running());
    }

    [Fact]
    public void Whoever_knows_no_combos_punches_and_kicks_the_other_to_the_ground()
    {
        var (hero, beginner) = (Meet(), World.Place(Beginner.Of("Man03")));
        beginner.Transform.SetPose(new(0, 0, 1), Maths.Euler(0, 180));
        Run(0.3f);
        var blows = 0;
        Of<Health>(hero).OnDamage += (_, type, _) => blows += type == DamageTypes.Punch ? 1 : 0;

        // The hero strikes nobody here. One point of damage in his name is what sets the beginner
        // on him.
        Of<Health>(beginner).ApplyDamage(1, DamageTypes.Punch, hero);

        RunUntil(() => Of<RagdollHelper>(hero).Ragdolled, 15);
        Assert.True(blows > 1);
        Assert.Empty(Log.Errors);
    }

    [Theory]
    [InlineData(20)]
    [InlineData(60)]
    public void Both_bodies_stop_for_a_moment_when_a_blow_lands(int picturesASecond)
    {
        PicturesASecond = picturesASecond;
        var (hero, other) = (Meet(), Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(0, 0, 1), Maths.Euler(0, 180)));
        Of<AdvancedFightController>(hero).debugIndex = NoGrab;
        Run(0.3f);
        var isHit = false;
        // Once set it stays set, whatever other damage follows.
        Of<Health>(other).OnDamage += (_, _, by) => isHit |= by == hero;
        Hands.Hold(Key.MouseLeft);
        RunUntil(() => isHit, 3);
        Hands.Release(Key.MouseLeft);

        var before = (Fist(hero), Fist(other));
        Run(Picture);
        Assert.InRange(Vector3.Distance(Fist(hero), before.Item1), 0, 0.01f);
        Assert.InRange(Vector3.Distance(Fist(other), before.Item2), 0, 0.01f);

        // A body frozen for good would pass the check above, so both fists must be moving again
        // 0.2 seconds later.
        Run(0.2f);
        before = (Fist(hero), Fist(other));
        Run(0.1f);
        Assert.True(Vector3.Distance(Fist(hero), before.Item1) > 0.02f && Vector3.Distance(Fist(other), before.Item2) > 0.02f);
    }

    /// <summary>
    /// Measured in the body's own space, so that a push or a turn of the whole body doesn't pass
    /// for a moving fist.
    /// </summary>
    static Vector3 Fist(SceneObject body) =>
        body.Transform.InverseTransformPoint(Of<Animator>(body).GetBone(HumanBone.RightHand)!.Position);

    [Theory]
    [InlineData(0.5f)]
    [InlineData(2.8f)]
    public void The_fists_turn_to_whoever_stands_while_the_other_lies_there_or_gets_up(float secondsDown)
    {
        var (hero, lying) = (Meet(), Opponent(new(0, 0, 0.9f), health: 1000));
        Of<AdvancedFightController>(hero).debugIndex = NoGrab;
        Run(0.3f);
        Press(Key.MouseLeft);
        Run(1);
        Of<RagdollHelper>(lying).Ragdolled = true;
        Run(secondsDown);
        // The case means something only while he is still down, so this is made sure of before the
        // second man appears.
        Assert.True(Of<RagdollHelper>(lying).Ragdolled);
        var standing = Opponent(new(-0.7f, 0, 1), health: 1000);
        Run(0.1f);

        Hands.Hold(Key.MouseLeft);

        // Only the standing man's health is watched; blows that still go to the one on the ground
        // don't help.
        RunUntil(() => HealthOf(standing) < 1000, 1.5f);
    }
}
