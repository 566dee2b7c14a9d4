using Content.Bystanders;

namespace Game.Tests.Vehicles;

public sealed class StandingPeopleTests : GameTest
{
    [Theory]
    [InlineData(true, 0)]
    [InlineData(true, 0.5f)]
    [InlineData(false, 0.2f)]
    public void A_car_that_leans_on_somebody_stays_on_its_wheels_and_backs_off(bool belongsToPlace, float aside)
    {
        World.Place(new SceneObject("Services") { Components = { new SmartPooler(), new FragmentableObjectCache() } });
        World.Place(new SceneObject("Road")
        {
            Layer = Layers.Ground, Components = { new BoxCollider { center = new(0, -1, 0), size = new(200, 2, 200) } },
        });
        var person = (belongsToPlace ? Bystander.Person("Woman02") : Resources.Load<SceneObject>("Citizens/Civilian")!)
            .Instantiate(new Vector3(aside, 0, 3.4f), Quaternion.Identity);
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new Vector3(0, 0.05f, 0), Quaternion.Identity);
        Run(0.2f);
        if (!belongsToPlace)
            person.Find<RigidbodyHelper>()!.SetKinematic(true, this);
        TakeTheWheel(car);
        Hands.Hold(Key.W);
        Run(1.2f);
        Assert.InRange(car.Transform.Position.Z, 0, 2);
        Run(1);
        Hands.Release(Key.W);
        Hands.Hold(Key.S);
        var lowest = 1f;
        for (var end = Time.Now + 5; Time.Now < end; Run(Picture))
            lowest = MathF.Min(lowest, car.Transform.Up.Y);
        Assert.True(lowest > 0.99f && !person.Find<RagdollHelper>()!.Ragdolled);
        Assert.InRange(car.Transform.Position.Z, -100, -3);
    }
}
