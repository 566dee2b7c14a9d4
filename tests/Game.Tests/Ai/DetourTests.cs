namespace Game.Tests.Ai;

public sealed class DetourTests : StreetLifeTest
{
    [Fact]
    public void Whom_a_standing_bus_keeps_from_the_hero_goes_around_it()
    {
        Hero.Transform.Position = new(-3.5f, 0.02f, 0);
        Resources.Load<SceneObject>("Vehicles/bus")!.Instantiate(new Vector3(0, 0.05f, 0), Quaternion.Identity);
        Run(1);
        var person = Citizen("Civilian", new(3.5f, 0, 0), AITemperament.Brave);
        AIScanner.LastNoiseTime = Time.Now;
        person.Find<Health>()!.ApplyDamage(5, DamageTypes.Punch, Hero);
        var nearest = float.MaxValue;
        for (var second = 0; second < 14; second++)
        {
            AIScanner.LastNoiseTime = Time.Now;
            Run(1);
            nearest = MathF.Min(nearest, DistanceToHero(person));
        }
        Assert.InRange(nearest, 0, 2);
    }
}
