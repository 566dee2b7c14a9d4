namespace Game.Tests.Waters;

public sealed class PondTests : GameTest
{
    [Fact]
    public void Engines_go_on_running_in_the_pond_of_the_park()
    {
        LoadQuietCity();
        var pond = World.FindAll<Water>().Find(water => water.Object.Name == "Pond")!.Transform.Position;
        var cars = ((string[])["sportsCar", "hatchback", "taxi", "motorbike"]).Select((id, i) =>
            Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(pond + new Vector3(i * 4 - 6, 0, 0), Quaternion.Identity)
                .Find<VehicleUnderwater>()!).ToArray();
        Run(3);
        Assert.All(cars, car => Assert.True(car.ActiveWater.Exists() && !car.IsUnderWater, car.Object.Name));
    }
}
