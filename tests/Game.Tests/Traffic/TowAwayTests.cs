/*
 * Checks when TowAway removes a car, with small scenes built by hand instead of a loaded city. The
 * car is kinematic, so it stays where it is put, and TowAway sits in a child object below it. The
 * first test varies who drove the car, the second whether the camera faces it. Both judge by
 * whether the car still exists after some simulated time.
 */
using App.Traffic;

namespace Game.Tests.Traffic;

public sealed class TowAwayTests : GameTest
{
    /// <summary>What the hero has driven waits for him until he is far away. Officers who have come back to their
    /// car leave it marked as taken, as the hero does.</summary>
    [Theory]
    [InlineData(Tags.Enemy, false)]
    [InlineData(Tags.Player, true)]
    public void What_is_left_in_the_street_is_towed_away_unless_the_hero_has_driven_it(string driver, bool stays)
    {
        var person = World.Place(new("Driver") { Tag = driver }).Transform;
        var hub = new VehicleComponents { Driver = person };
        var car = World.Place(new("Car")
        {
            Components = { new Body { isKinematic = true }, hub, new DestroyGameObject { vehicle = true } },
            Children = { new SceneObject("AI") { Components = { new TowAway() } } },
        });
        // Both cases mark the car as stolen, so only the tag of the driver can make the difference
        // after he has left.
        hub.MarkStolen();
        Run(5);
        hub.Driver = null;
        Run(80);
        Assert.Equal(stays, car.Exists());
        // The hero's car has to go as well once he is 300 m away; in the other case it is gone
        // already.
        person.Position = new(0, 0, 300);
        Run(1);
        Assert.False(car.Exists());
    }

    [Fact]
    public void Whoever_turns_away_from_a_jam_and_back_at_once_finds_it_as_it_was()
    {
        var eyes = World.Place(new("Camera") { Tag = Tags.MainCamera, Components = { new Camera() } }).Transform;
        var car = World.Place(new("Car")
        {
            Transform = { LocalPosition = new(0, 0, 30) },
            Components =
            {
                new Body { isKinematic = true }, new VehicleComponents { Driver = World.Place(new("Driver")).Transform },
                new DestroyGameObject { vehicle = true },
            },
            Children = { new SceneObject("AI") { Components = { new TowAway() } } },
        });
        Run(50);
        // Three glances away of 3.5 s each, 10.5 s in all, must not remove the car; a single one
        // of 12 s must.
        for (var glance = 0; glance < 3; glance++)
        {
            eyes.Forward = -Vector3.UnitZ;
            Run(3.5f);
            Assert.True(car.Exists());
            eyes.Forward = Vector3.UnitZ;
            Run(3);
        }
        eyes.Forward = -Vector3.UnitZ;
        Run(12);
        Assert.False(car.Exists());
    }
}
