/*
 * Tests the clown car's whole round: people and a cyclist are swallowed on touch, then shot out in
 * the order in which they came in. Person spawns somebody out of reach, Touch moves him to the
 * bonnet and waits until he is gone, and KindOfNextShot follows one body through the air to its
 * landing. The field car has to be set by Drive first, since Ahead measures from it.
 */
using App.Traffic;

namespace Game.Tests.Jobs;

public sealed class ClownCarTests : JobTest
{
    VehicleComponents car = null!;
    RagdollHelper? last;

    static HumanSpawner Streets => World.Find<HumanSpawner>()!;

    [Fact]
    public void The_clown_car_swallows_people_and_riders_and_shoots_them_out_one_by_one_in_the_same_order()
    {
        car = Drive("clownCar");
        foreach (var kind in (EnemyType[])[EnemyType.Civil, EnemyType.Police])
            Touch(Person(kind).Object);
        var rider = Person(EnemyType.Civil);
        var bicycle = Resources.Load<SceneObject>("Vehicles/bicycle")!.Instantiate(Ahead(8), Quaternion.Identity);
        // The rider joins the queue third and is a civilian, hence the expected order Civil,
        // Police, Civil below.
        rider.Find<BicycleDriver>()!.RunDirectlySitting(bicycle.Find<VehicleComponents>()!);
        Touch(bicycle);
        Assert.False(bicycle.Find<VehicleComponents>()!.Driver.Exists());

        // The button stays down for all three shots, so the car itself has to space them out.
        Hands.Hold(Key.MouseLeft);
        foreach (var kind in (EnemyType[])[EnemyType.Civil, EnemyType.Police, EnemyType.Civil])
            Assert.Equal(kind, KindOfNextShot());
        Run(2);
        Assert.False(car.FindBelow<HumanCollector>()!.HasHumans);
        RunUntil(() => last!.FindBelow<NavmeshWalker>()!.GetLastVelocity().Length() > 0.8f, 20, "somebody who strolls on");
        Assert.Empty(Log.Errors);
    }

    Vector3 Ahead(float metres) => car.Transform.TransformPoint(new(0, 0, metres));

    Resetor Person(EnemyType kind)
    {
        var person = Streets.Spawn(kind, Ahead(9), isWalking: false, force: true)!;
        Run(0.1f);
        return person;
    }

    /// <summary>Whoever stands or rides there is gone at once.</summary>
    void Touch(SceneObject other)
    {
        // Looked up before the move, because a swallowed rider need not hang below his bicycle any
        // longer.
        var person = other.FindBelow<RagdollHelper>()!;
        other.Transform.Position = Ahead(2.3f);
        RunUntil(() => !person.Object.ActiveInHierarchy, 1, "somebody swallowed");
    }

    /// <summary>He flies high and lands far away.</summary>
    EnemyType KindOfNextShot()
    {
        // The condition also stores the body it finds in last, which the landing, the distance and
        // the final check of the test go on using. Only a limp body above 2.4 counts, so people
        // standing in the street are passed over.
        RunUntil(() => (last = World.FindAllByTag(Tags.Enemy).Select(person => person.Find<RagdollHelper>())
            .FirstOrDefault(body => body.Exists() && body.VeryRagdolled && body.Whereabouts.Y > 2.4f)).Exists(), 3, "somebody in the air");
        // Waiting for the landing also keeps the next call from taking this same body for a new
        // shot while it is still high up.
        RunUntil(() => last!.Whereabouts.Y < 1.5f, 4, "his landing");
        Assert.True(Vector3.Distance(last!.Whereabouts, car.Transform.Position) > 12);
        Assert.True(Streets.TryGetEnemyType(last.Find<Resetor>()!, out var kind));
        return kind;
    }
}
