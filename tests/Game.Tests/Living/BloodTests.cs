/*
 * Kills a citizen, standing or in flight as a ragdoll, and checks that the effect named Blood
 * appears within 0.3 of his hips.
 */
using Game.Tests.Ai;

namespace Game.Tests.Living;

public sealed class BloodTests : StreetLifeTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Blood_is_seen_at_the_body_of_whoever_dies(bool isThrown)
    {
        Place(new AddressableAssetsManager());
        var man = Citizen("Civilian", new(0, 0, 20));
        var ragdoll = man.Find<RagdollHelper>()!;
        if (isThrown)
        {
            ragdoll.Ragdolled = true;
            ragdoll.SetRagdollVelocity(new(0, 7, 12));
            // Thrown from Z 20, he dies only after 6 units of flight, far from where he was
            // placed.
            RunUntil(() => ragdoll.Whereabouts.Z > 26);
        }
        man.Find<Health>()!.Kill(DamageTypes.Shot, null);
        Run(0.1f);

        var blood = World.FindAll<GameplayEffect>().Find(static effect => effect.Object.Name == "Blood")!;
        Assert.InRange(Vector3.Distance(blood.Transform.Position, ragdoll.HipsTransform.Position), 0, 0.3f);
    }
}
