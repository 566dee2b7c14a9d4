using Game.Tests.Ai;

namespace Game.Tests.Waters;

public sealed class FloatingBodyTests : StreetLifeTest
{
    [Fact]
    public void The_dead_rise_to_the_surface_and_drift_there()
    {
        const float Surface = 6;
        World.Place(new SceneObject("Lake")
        {
            Tag = Tags.Water, Transform = { LocalPosition = new(0, Surface / 2, 60) },
            Components = { new BoxCollider { isTrigger = true, size = new(40, Surface, 40) }, new Water(), new WaterSplashesDetector() },
        });
        var body = Citizen("Civilian", new(0, 0, 60));
        body.Find<Health>()!.Kill(DamageTypes.Punch, null);
        var hips = body.Find<Animator>()!.GetBone(HumanBone.Hips)!;
        Run(12);
        Assert.InRange(hips.Position.Y, Surface - 1.5f, Surface + 0.7f);
        Run(2);
        Assert.InRange(hips.Position.Y, Surface - 1.5f, Surface + 0.7f);
    }
}
