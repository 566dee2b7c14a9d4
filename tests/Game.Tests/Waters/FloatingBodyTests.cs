using Game.Tests.Ai;

namespace Game.Tests.Waters;

public sealed class FloatingBodyTests : StreetLifeTest
{
    const float Surface = 6;

    public FloatingBodyTests() => World.Place(new SceneObject("Lake")
    {
        Tag = Tags.Water, Transform = { LocalPosition = new(0, Surface / 2, 60) },
        Components = { new BoxCollider { isTrigger = true, size = new(40, Surface, 40) }, new Water(), new WaterSplashesDetector() },
    });

    [Fact]
    public void Who_is_thrown_into_deep_water_and_cannot_swim_drowns_there()
    {
        var person = Citizen("Civilian", new(0, 0, 36));
        var ragdoll = person.Find<RagdollHelper>()!;
        ragdoll.Ragdolled = true;
        ragdoll.SetRagdollVelocity(new(0, 6, 16));
        Run(5);
        Assert.False(person.Find<Health>()!.Dead());
        Run(8);
        Assert.True(person.Find<Health>()!.Dead() && ragdoll.Whereabouts.Z > 40);
    }

    [Fact]
    public void The_dead_rise_to_the_surface_and_drift_there()
    {
        var body = Citizen("Civilian", new(0, 0, 60));
        body.Find<Health>()!.Kill(DamageTypes.Punch, null);
        var hips = body.Find<Animator>()!.GetBone(HumanBone.Hips)!;
        Run(12);
        Assert.InRange(hips.Position.Y, Surface - 1.5f, Surface + 0.7f);
        Run(2);
        Assert.InRange(hips.Position.Y, Surface - 1.5f, Surface + 0.7f);
    }
}
