/*
 * Lets one hero ride on a cabin roof for a full turn while another stands under the wheel. Both
 * are compared each second with where they stood after settling, so the rider must move with the
 * cabin and the visitor must not be pushed.
 */
using Content.City.Props.Grounds;
using Game.Tests.Player;

namespace Game.Tests.City.Props;

public sealed class FerrisWheelTests : HeroTest
{
    /// <summary>Seconds in which it turns round once.</summary>
    const int Turn = 120;

    [Fact]
    public void Whoever_lands_on_a_cabin_rides_round_on_its_roof_and_it_meets_nobody_who_stands_below_the_wheel()
    {
        const float yaw = 70;
        var wheel = World.Place(FerrisWheel.Build());
        Run(0.1f);
        // The lowest cabin comes closest to the visitor at the very start.
        var cabin = wheel.FindAllBelow<Hanging>().MinBy(static cabin => cabin.Transform.Position.Y)!.Transform;
        var (rider, visitor) = (Meet(cabin.Position + new Vector3(0.4f, 0, 0)).Transform, Meet(new(0, 1.4f, 0)).Transform);
        rider.Rotation = Maths.Euler(0, yaw);
        Run(1);
        // Taken after a second, when both have landed. The seat is relative to the cabin, the
        // place is not.
        var (seat, place) = (rider.Position - cabin.Position, visitor.Position);
        for (var time = 0; time < Turn; time++)
        {
            Run(1);
            Assert.Equal(0, Vector3.Distance(seat, rider.Position - cabin.Position), 0.1f);
            // The wheel may carry him but not turn him.
            Assert.Equal(yaw, rider.EulerAngles.Y, 1f);
            Assert.Equal(0, Vector3.Distance(place, visitor.Position), 0.1f);
        }
    }
}
