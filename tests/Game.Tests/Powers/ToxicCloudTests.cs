/*
 * Checks what the toxic cloud does to people nearby, how they sound, and how an upgrade shows. The
 * victims stand 3 units away, within its reach.
 */
using App.Player;
using App.Powers;
using Content.Bystanders;

namespace Game.Tests.Powers;

public sealed class ToxicCloudTests : TrialTest
{
    [Fact]
    public void People_choke_and_suffer_until_they_are_out_of_it()
    {
        var victim = Opponent(new(0, 0, 3), health: 500);
        Run(0.2f);
        Use("toxicCloud", default);

        RunUntil(() => victim.Find<PlayerAnimatorHandler>()!.Choke == 1);
        RunUntil(() => HealthOf(victim) <= 480);

        // Taken out of the cloud while it may still hang there, so the choking must end because he
        // left.
        victim.Transform.Position = new(0, 0, 30);
        RunUntil(() => victim.Find<PlayerAnimatorHandler>()!.Choke == 0, 2);
    }

    [Fact]
    public void Women_cough_with_voices_of_their_own()
    {
        var woman = World.Place(Citizens.PasserBy("Woman03"));
        woman.Transform.Position = new(0, 0, 3);
        var cloud = (AbilityToxicFart)Learn("toxicCloud");
        // With the men's sounds emptied before the cast, anything heard from her must come from
        // elsewhere.
        cloud.commentMale = cloud.painMale = [];

        cloud.Activate(default);

        RunUntil(() => Of<AudioSource>(woman).IsPlaying, 5);
    }

    [Fact]
    public void A_cloud_that_reaches_farther_looks_larger()
    {
        var agent = Of<PlayerAgent>(Hero);
        agent.Saves.skillPoints = 9;
        // Upgrades until it is refused, with a picture in between for each to take effect, and
        // only then casts.
        while (agent.SkillsManager.TryUpgrade("toxicCloud", out _))
            Run(Picture);

        var cloud = (AbilityToxicFart)Use("toxicCloud", default);

        Assert.Equal((1.5f, 1.5f), (cloud.DistanceMultiplier, cloud.particleEffectGround.Transform.WorldScale.X));
    }
}
