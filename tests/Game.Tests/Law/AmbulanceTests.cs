namespace Game.Tests.Law;

public sealed class AmbulanceTests : EmergencyTest
{
    [Fact]
    public void An_ambulance_comes_for_whoever_lies_in_the_street_and_both_go_on_afterwards()
    {
        var victim = World.Find<HumanSpawner>()!.Spawn(EnemyType.Civil, Hero.Transform.Position + new Vector3(2, 0, -4), isWalking: true, force: true)!
            .Find<Health>()!;
        var ambulance = Put("ambulance", 5);
        var medic = Crew(ambulance, EnemyType.Rescuer);
        Run(1);
        victim.Kill(DamageTypes.Punch, null);

        Await(() => ambulance.ambulanceAI!.sirene!.Running, 15, "the siren");
        Await(() => medic.Find<PlayerAnimatorHandler>()!.Rescue, 60, "the paramedic on his knees");
        Assert.InRange(Vector3.Distance(medic.Transform.Position, victim.GetTargetBone().Position), 0, 1.2f);
        Await(() => !victim.Dead(), 5, "the first breath");
        Await(() => !victim.Find<RagdollHelper>()!.Ragdolled && victim.FindBelow<FreeWalkAIModule>()!.Enabled, 15, "the patient on his feet");
        Await(() => ambulance.Driver == medic.Transform && ambulance.Find<Body>()!.Velocity.Length() > 3, 40, "the ambulance's departure");
        Assert.False(ambulance.ambulanceAI!.sirene!.Running);
        Assert.Empty(Log.Errors);
    }
}
