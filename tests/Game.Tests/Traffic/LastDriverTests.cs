/*
 * Checks who drives a new car when the pool of civilians is empty: a stroller behind the hero's
 * back is taken from the street, while one in view stays, even if that means that no car comes.
 */
using Game.Tests.Law;

namespace Game.Tests.Traffic;

public sealed class LastDriverTests : EmergencyTest
{
    [Fact]
    public void When_nobody_is_left_a_stroller_drives_whom_the_hero_does_not_see_go()
    {
        var spawner = World.Find<HumanSpawner>()!;
        var pools = World.Find<EnemyPooler>()!;
        var eye = ServiceLocator.GetCamera()!.Transform;
        var ahead = Maths.SafeNormalize(Maths.Flat(eye.Forward));
        var (seen, unseen) = (Stroller(ahead * 8), Stroller(ahead * -12));
        // People popped here are switched off and not pushed back, so the pool runs dry and the
        // loop ends. The two strollers were spawned before and remain.
        while (pools.Pop(EnemyType.Civil).OrNull() is { } other)
            other.Object.Active = false;
        Loop.Frame(Time.PhysicsStep);

        var ((place, _), (next, _)) = (Lane.GetPosition(8), Lane.GetPosition(9));
        VehicleComponents? Car() => World.Find<VehicleSpawner>()!.SpawnAIVehicle(Resources.Load<SceneObject>("Vehicles/saloon")!, place,
            Maths.LookRotation(next - place))
            .OrNull()?.Find<VehicleComponents>();

        Assert.Same(unseen.Transform, Car()!.Driver);
        // Only the stroller in view is left now, so the spawn must fail.
        Assert.Null(Car());
        Assert.True(seen.Object.ActiveInHierarchy && !seen.Object.Parent.Exists());

        Resetor Stroller(Vector3 way) => spawner.Spawn(EnemyType.Civil, Hero.Transform.Position + way, isWalking: true, force: false)!;
    }
}
