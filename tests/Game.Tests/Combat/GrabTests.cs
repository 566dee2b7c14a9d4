/*
 * Tests the grabs, in which one fighter takes hold of another and throws him. Except where the
 * hero has to come to a grab by himself, debugIndex names the one to use before the blow.
 * HitHandler.RunningKinematic then shows that a victim is held, and RagdollHelper.Ragdolled that
 * he has been let drop. AnimationSimulator plays the pair and is shared by everybody, so some
 * tests also check that it is free again after a broken grab.
 */
using App.Fighting;

namespace Game.Tests.Combat;

public sealed class GrabTests : CombatTest
{
    /// <summary>
    /// Yields 0 to 9, as the second argument of Range is a count and not the last number.
    /// </summary>
    public static TheoryData<int> All => [.. Enumerable.Range(0, 10)];

    [Theory]
    [MemberData(nameof(All))]
    public void Both_move_as_one_until_the_victim_drops(int grab)
    {
        var (hero, victim) = (Meet(), Opponent(new(0, 0, 1), health: 300));
        Of<AdvancedFightController>(hero).debugIndex = grab;
        Run(0.3f);

        Press(Key.MouseLeft);
        RunUntil(() => Of<HitHandler>(victim).RunningKinematic, 1);
        RunUntil(() =>
        {
            // Checked whenever the condition is asked and not just at the end, so a victim left
            // behind halfway is noticed.
            Assert.True(Vector3.Distance(hero.Transform.Position, victim.Transform.Position) < 2.5f);
            return Of<RagdollHelper>(victim).Ragdolled;
        });

        // A grab has to hurt, but not kill: he began with 300.
        Assert.InRange(HealthOf(victim), 1, 299);
    }

    [Fact]
    public void A_hero_who_has_learned_nothing_yet_soon_grabs_a_weak_victim()
    {
        Meet();
        var victim = Opponent(new(0, 0, 1), health: 45);
        Run(0.3f);

        // No debugIndex is set, so a single blow may well be no grab; he gets twelve tries.
        for (var blow = 0; blow < 12 && !Of<HitHandler>(victim).RunningKinematic; blow++)
        {
            // With only 45 health he would be beaten down before a grab came, so he is healed
            // ahead of every blow.
            Of<Health>(victim).ResetHealth(1);
            Press(Key.MouseLeft);
            // Looks again after every picture and leaves both loops as soon as he is held. A
            // single run of 0.8 seconds could miss a hold that had already ended.
            for (var time = 0f; time < 0.8f && !Of<HitHandler>(victim).RunningKinematic; time += Picture)
                Run(Picture);
        }

        Assert.True(Of<HitHandler>(victim).RunningKinematic);
    }

    /// <summary>Everybody shares one pair of figures, so that nobody could throw anybody until the city is loaded anew.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_vanishes_in_a_throw_leaves_the_next_one_to_others(bool isVictim)
    {
        var (hero, victim, figures) = (Meet(), Opponent(new(0, 0, 1), health: 300), World.Find<AnimationSimulator>()!);
        Of<AdvancedFightController>(hero).debugIndex = 0;
        Run(0.3f);
        Press(Key.MouseLeft);
        RunUntil(() => Of<HitHandler>(victim).RunningKinematic, 1);
        // The throw has to be well under way when one of the two vanishes.
        Run(0.5f);

        (isVictim ? victim : hero).Active = false;
        for (var blow = 0; blow < 20; blow++)
            Press(0.2f, Key.MouseLeft);
        Run(1);

        Assert.False(figures.IsRunning);
    }

    /// <summary>In the picture in which somebody strikes, his reach may still be that of the last physics step.</summary>
    [Fact]
    public void Nobody_is_fetched_into_a_grab_who_has_just_gone_elsewhere()
    {
        var (hero, victim) = (Meet(), Opponent(new(0, 0, 1), health: 300));
        // Here the opponent does the grabbing, so his own controller must be allowed grabs and be
        // told which.
        var fists = Of<AdvancedFightController>(victim);
        (fists.canUseGrabDefinitions, fists.debugIndex) = (true, 0);
        Run(0.3f);

        // Nothing may run between this move and the blow. A physics step in between would bring
        // his reach up to date, and the case would be gone.
        hero.Transform.Position = new(0, 0, -30);
        fists.Run();
        fists.Control(attackPressed: true, attackPressedDown: true);

        Assert.False(Of<HitHandler>(hero).RunningKinematic);
        // Compared exactly: not even a small pull towards the other is allowed.
        Assert.Equal(-30, hero.Transform.Position.Z);
    }

    /// <summary>By a teleport, say, perhaps in the very picture in which the blow falls.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_gets_out_of_a_grab_stays_where_he_is_and_it_is_over_for_both(bool isVictim)
    {
        var (hero, victim, figures) = (Meet(), Opponent(new(0, 0, 1), health: 300), World.Find<AnimationSimulator>()!);
        Of<AdvancedFightController>(hero).debugIndex = 8;
        Run(0.3f);
        Press(Key.MouseLeft);
        RunUntil(() => Of<HitHandler>(victim).RunningKinematic, 1);
        Run(0.3f);

        var gone = (isVictim ? victim : hero).Transform;
        gone.Position = new(0, 0, 30);
        // Called by hand right after the move, so the blow falls before a single picture has
        // passed.
        Of<AdvancedFightController>(hero).OnStrike(0);
        Run(0.5f);

        Assert.False(figures.IsRunning || Of<Body>(hero).isKinematic || Of<Body>(victim).isKinematic);
        // Two more seconds would show a late pull back. Half a unit is left for settling, and the
        // full 300 health shows that the blow above did nothing.
        Run(2);
        Assert.Equal(30, gone.Position.Z, 0.5f);
        Assert.Equal(300, HealthOf(victim));
    }

    /// <summary>The backflip and the throw in a circle, with a thin wall close behind the hero.</summary>
    [Theory]
    [InlineData(9, 0.5f)]
    [InlineData(9, 0.8f)]
    [InlineData(6, 0.5f)]
    [InlineData(6, 0.8f)]
    [InlineData(6, 1.5f)]
    [InlineData(7, 0.5f)]
    [InlineData(7, 0.9f)]
    [InlineData(9, 1.2f)]
    public void No_grab_takes_anybody_through_a_wall(int grab, float away)
    {
        var (hero, victim) = (Meet(), Opponent(new(0, 0, 1), health: 300));
        // The wall is 0.1 thick and its centre lies 0.05 behind its face. For 0.5 the face is at
        // -0.5 and the limit used below at -0.55.
        var wall = Block(new(0, 0, -away - 0.05f), new(12, 4, 0.1f)).Transform.Position.Z;
        Of<AdvancedFightController>(hero).debugIndex = grab;
        Run(0.3f);

        Press(Key.MouseLeft);

        // Looked at every tenth of a second for four seconds, so somebody who goes through and
        // comes back is caught as well.
        for (var time = 0f; time < 4; time += 0.1f)
        {
            Run(0.1f);
            Assert.True(Of<RagdollHelper>(hero).Whereabouts.Z > wall, "The hero is on its other side.");
            Assert.True(Of<RagdollHelper>(victim).Whereabouts.Z > wall, "The victim is on its other side.");
        }
    }

    /// <summary>Two bend him far back before he falls. Like that of the ring, the fence doesn't stop the camera.</summary>
    [Theory]
    [InlineData(2, 0.15f)]
    [InlineData(7, 0.15f)]
    [InlineData(7, 0.25f)]
    public void No_grab_throws_anybody_through_the_fence_at_his_back(int grab, float away)
    {
        var (hero, victim) = (Meet(), Opponent(new(0, 0, 1), health: 300));
        // Half of the 0.12 thickness is in the 1.06, so the face is at 1 + away: for 0.15 it
        // stands at 1.15, just behind the victim at 1, with its centre at 1.21.
        var fence = Block(new(0, 0, 1.06f + away), new(12, 4, 0.12f), Layers.IgnoreRaycast).Transform.Position.Z;
        Of<AdvancedFightController>(hero).debugIndex = grab;
        Run(0.3f);
        Press(Key.MouseLeft);
        RunUntil(() => Of<RagdollHelper>(victim).Ragdolled, 4);

        // A limp body is still flying when it is let go, so it gets a second before its place is
        // judged.
        Run(1);

        Assert.InRange(Of<RagdollHelper>(victim).Whereabouts.Z, 0, fence);
    }

    /// <summary>In the ring a beaten man would throw the hero who stands over him.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_lies_there_beaten_or_dead_takes_hold_of_nobody(bool isDead)
    {
        var (hero, other) = (Meet(), Opponent(new(0, 0, 1)));
        var fists = Of<AdvancedFightController>(other);
        (fists.canUseGrabDefinitions, fists.debugIndex) = (true, 0);
        Run(0.3f);
        // His fists are up before he goes down, so a refusal can't come merely from his not
        // fighting.
        fists.Run();
        if (isDead)
            Of<Health>(other).Kill(DamageTypes.Punch, null);
        Of<RagdollHelper>(other).Ragdolled = true;
        for (var time = 0f; time < 1; time += Picture)
        {
            // The button counts as held and not as newly pressed, picture after picture for a
            // second, and the hero must stay free throughout.
            fists.Control(attackPressed: true, attackPressedDown: false);
            Run(Picture);
            Assert.False(Of<HitHandler>(hero).RunningKinematic);
        }
    }
}
