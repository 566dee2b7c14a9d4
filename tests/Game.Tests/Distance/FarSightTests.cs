/*
 * Lifts the hero 400 metres above the air traffic and then 800 above the train, and checks that
 * the parked aeroplanes, a flying one and the train's waggons are active all the same.
 */
using App.Traffic;

namespace Game.Tests.Distance;

/// <summary>What one sees who comes flying from afar.</summary>
public sealed class FarSightTests : GameTest
{
    [Fact]
    public void The_parked_aeroplanes_the_jets_and_the_whole_train_are_there()
    {
        LoadQuietCity();
        var hero = World.FindByTag(Tags.Player)!;
        var (train, parked) = (World.Find<SplineTrainManager>()!, World.FindAll<AirplaneController>());
        // A kinematic body isn't pulled down by gravity, so he stays up where he is put.
        hero.Find<Body>()!.isKinematic = true;
        hero.Transform.Position = World.Find<AirTrafficManager>()!.Transform.Position + new Vector3(0, 400, 0);
        RunUntil(() => World.Find<AirplaneAIController>().Exists(), 18);
        Assert.All(parked, static plane => Assert.True(plane.Object.ActiveInHierarchy));

        hero.Transform.Position = train.Cars[0].Waggon!.Transform.Position + new Vector3(0, 800, 0);
        Run(2.5f);
        Assert.All(train.Cars, static car => Assert.True(car.WagonObject.Active));
    }
}
