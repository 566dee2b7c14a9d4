/*
 * Checks that powers start from where the hero's body lies, not from where his object was left
 * behind. The constructor throws him as a ragdoll and waits until he rests, so each test begins
 * with him lying more than 9 units off.
 */
using App.Player;
using App.Powers;

namespace Game.Tests.Powers;

/// <summary>Powers of a hero whom a blow has thrown metres away.</summary>
public sealed class ThrownHeroPowersTests : TrialTest
{
    public ThrownHeroPowersTests()
    {
        // Blocked before the throw, or he might get up on landing before a test has begun.
        Of<RagdollInteractor>(Hero).standUpBlocked = true;
        Limbs.Ragdolled = true;
        Limbs.SetRagdollVelocity(new(16, 8, 0));
        RunUntil(() => Limbs.Whereabouts.X > 9);
        // Waits for the hips to come to rest, so that his whereabouts hold still while a test
        // places things by them.
        RunUntil(() => Limbs.HipsTransform.Find<Body>()!.Velocity.Length() < 0.5f);
    }

    RagdollHelper Limbs => Of<RagdollHelper>(Hero);

    [Fact]
    public void Whoever_teleports_as_he_lies_there_stands_where_he_aimed()
    {
        Use("teleport", new(0, 0, 20));
        Run(1.2f);

        Assert.False(Limbs.Ragdolled);
        Assert.True(Of<PlayerController>(Hero).Controlled);
        // Hips at a height of about 1 mean that he stands; lying at the right place would fail.
        Assert.InRange(Vector3.Distance(new(0, 1, 20), Limbs.HipsTransform.Position), 0, 0.5f);
    }

    [Theory]
    [InlineData("groundSlam")]
    [InlineData("lift")]
    [InlineData("turnToStone")]
    [InlineData("toxicCloud")]
    public void Powers_strike_where_he_lies(string id)
    {
        // Beside the body on the ground, and thus out of reach of a power that works from the
        // origin.
        var victim = Opponent(Limbs.Whereabouts with { Y = 0 } + new Vector3(1.5f, 0, 0), health: 300);
        Run(0.2f);

        Use(id, default);

        // Lifting may do no harm at first, so being raised above 1 counts as being struck as well.
        RunUntil(() => HealthOf(victim) < 300 || HeightOf(victim) > 1, 8);
    }

    [Fact]
    public void The_barrier_stands_around_him()
    {
        var barrier = Use("shieldBarrier", default);
        Run(0.2f);

        Assert.InRange(Vector3.Distance(Limbs.Whereabouts, barrier.Transform.Position), 0, 0.5f);
    }
}
