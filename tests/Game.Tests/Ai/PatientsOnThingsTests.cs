/*
 * Checks that a paramedic on the ground can revive somebody who died on top of something, from a
 * kerb's height up to 3 m. He is given his patient and sent walking; the rest he must do himself.
 */
namespace Game.Tests.Ai;

public sealed class PatientsOnThingsTests : StreetLifeTest
{
    /// <param name="height">Metres of what he has fallen on.</param>
    [Theory]
    [InlineData(0.05f)]
    [InlineData(0.6f)]
    [InlineData(3)]
    public void A_paramedic_also_helps_whoever_lies_on_a_wall_or_the_roof_of_a_bus(float height)
    {
        // Raising the box by half its height puts its foot on the ground: at 0.6 it reaches from 0
        // to 0.6, and the victim starts 5 cm above.
        World.Place(new("Wall") { Transform = { LocalPosition = new(0, 0, 10) },
            Components = { new BoxCollider { center = new(0, height / 2, 0), size = new(2.6f, height, 3) } } });
        var victim = Citizen("Civilian", new(0, height + 0.05f, 10)).Find<Health>()!;
        victim.Transform.Position = new(0, height + 0.05f, 10);
        victim.Kill(DamageTypes.Punch, null);
        Run(2);
        var medic = Citizen("Rescuer", new(6, 0, 12));
        medic.FindBelow<RescuerAIModule>()!.DeathTarget = new(victim);
        Run(0.1f);
        medic.FindBelow<NavmeshWalker>()!.FollowTransform(medic.FindBelow<RescuerAIModule>()!, victim.GetTargetBone(),
            NavmeshWalkerSpeed.Run);

        // Gives him up to 20 s and stops as soon as the victim lives.
        for (var time = 0; time < 20 && victim.Dead(); time++)
            Run(1);
        Assert.False(victim.Dead(), $"He lies at {victim.GetTargetBone().Position:0.0}, the paramedic stands at "
            + $"{medic.Transform.Position:0.0}: {medic.FindBelow<NavmeshWalker>()!.State}.");
    }
}
