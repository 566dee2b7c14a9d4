/*
 * Moves the hero along one line of constant z, from the city over its western edge into the hills
 * and back, and checks that his dog keeps up on both sides. An x below the edge lies in the hills,
 * one above it in the city. The tests set his position directly and let the game run, so that the
 * dog has to find its own way. Hills gives the ground under the dog, against which its height and
 * its slant are measured.
 */
using App.Dogs;
using Content.City.Ground;
using Content.City.Plan;

namespace Game.Tests.Dogs;

public sealed class DogInTheHillsTests : GameTest
{
    /// <summary>Behind the last houses of the west.</summary>
    const float Street = 636;

    static readonly float edge = CityLayout.Grid.West;

    readonly Transform hero;
    readonly Dog dog;

    /// <summary>
    /// xUnit makes a new instance for each test case, so the city is loaded afresh and both fields
    /// belong to that city.
    /// </summary>
    public DogInTheHillsTests()
    {
        LoadQuietCity(withDog: true);
        (hero, dog) = (ServiceLocator.GetPlayerModel().Transform!, World.Find<DogManager>()!.Dogs[0]);
    }

    [Fact]
    public void It_comes_along_into_the_hills_and_back_with_its_paws_on_the_ground()
    {
        foreach (var x in (float[])[edge + 3, edge - 20, edge - 40, edge - 15])
            Go(x, 7);
        // He gets out of a car there.
        ServiceLocator.SendMessage(MessageID.Player.VehicleEnter, hero.Object);
        // The dog goes away about four seconds after its master gets in. Only then is he moved, so
        // that it has to appear beside him in the hills and can't simply run after him.
        Run(4.3f);
        hero.Position = InTheHills(edge - 60);
        Run(0.3f);
        ServiceLocator.SendMessage(MessageID.Player.VehicleLeave, hero.Object);
        Go(edge - 60, 1);
        Go(edge + 3, 7);

        void Go(float x, float seconds)
        {
            // He starts half a metre above the ground; the dog may be 6 metres from him but only
            // 0.2 off the height of the ground below it.
            hero.Position = InTheHills(x);
            Run(seconds);
            Assert.InRange(Vector3.Distance(dog.Position, hero.Position), 0, 6);
            Assert.True(Hills.TryFindGround(dog.Position, out var ground));
            Assert.Equal(ground.Point.Y, dog.Position.Y, 0.2f);
        }
    }

    [Fact]
    public void It_leans_with_the_slope()
    {
        hero.Position = InTheHills(edge - 30);
        Run(6);
        hero.Position = InTheHills(edge - 70);
        Run(0.5f);
        // Fifty looks, 0.05 seconds apart, cover 2.5 seconds of its run uphill or downhill; 40 of
        // them must find it parallel to the slope.
        var (leaning, looks) = (0, 50);
        for (var look = 0; look < looks; look++)
        {
            Run(0.05f);
            Assert.True(Hills.TryFindGround(dog.Position, out var ground));
            // Forward is at right angles to the ground's normal when the body lies along the
            // slope, and the dot product is then 0. Below 0.1 means less than about 6 degrees off.
            leaning += MathF.Abs(Vector3.Dot(dog.Transform.Forward, ground.Normal)) < 0.1f ? 1 : 0;
        }
        // Where the slope changes it needs a moment.
        Assert.InRange(leaning, looks * 0.8f, looks);
    }

    /// <param name="from">Metres from the city's edge at which its master is attacked, and his attacker stands.</param>
    [Theory]
    [InlineData(-30, -22)]
    [InlineData(-12, 3)]
    [InlineData(3, -12)]
    public void It_bites_whoever_attacks_its_master_there(float from, float attacker)
    {
        hero.Position = InTheHills(edge + from);
        Run(7);
        var gunman = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(InTheHills(edge + attacker), Quaternion.Identity);
        gunman.FindBelow<AITransitions>(includeInactive: true)!.Object.Active = false;
        var isBitten = false;
        // Other damage may follow the bite, so the flag is only ever set and not overwritten.
        gunman.Find<Health>()!.OnDamage += (_, type, _) => isBitten |= type == DamageTypes.Bite;
        Run(0.3f);

        // The gunman is passed as the source of the damage; that is how the dog learns whom to
        // bite.
        hero.Find<Health>()!.ApplyDamage(1, DamageTypes.Shot, gunman);
        RunUntil(() => isBitten, 15);
    }

    [Fact]
    public void It_runs_through_no_house_to_a_master_who_is_in_the_hills_already()
    {
        hero.Position = new(edge + 60, 0.3f, Street);
        Run(6);
        hero.Position = InTheHills(edge - 20);
        // Ends early once the dog is near, or after 25 seconds; the check of the distance below
        // the loop tells the two apart.
        for (var time = 0f; time < 25 && Vector3.Distance(dog.Position, hero.Position) > 6; time += Picture)
        {
            Run(Picture);
            // Between the houses the dog must be within 1 metre of the navigation mesh. In the
            // hills that isn't asked for.
            Assert.True(Hills.AreAt(dog.Position) || NavigationMesh.SamplePosition(dog.Position, 1, out _),
                $"It is in a house, at {dog.Position:0.0}.");
        }
        Assert.InRange(Vector3.Distance(dog.Position, hero.Position), 0, 6);
    }

    static Vector3 InTheHills(float x) => new(x, Outskirts.HeightAt(x, Street) + 0.5f, Street);
}
