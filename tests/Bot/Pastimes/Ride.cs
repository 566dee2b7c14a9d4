/*
 * Play boards what Choose returns, then steers toward one of four compass directions, backing off
 * when stuck. Subclasses replace Choose to want other vehicles, while GetInto and IsWaiting also
 * serve pastimes outside this family.
 */
namespace Bots;

/// <summary>Gets into the nearest vehicle, somebody else's too, and drives through the streets without care.</summary>
public class Ride : Pastime
{
    const float Stuck = 1.5f;

    int quarter;
    float stuckSince, backUntil;

    public override float Longest => 26;

    public override bool IsOnWheels => true;

    public override void Play(Bot bot)
    {
        if (bot.IsRiding)
            Drive(bot);
        else
            GetInto(bot, Choose(bot));
    }

    protected virtual SceneObject? Choose(Bot bot) => bot.Nearest(Tags.Vehicle, IsWaiting);

    internal static bool IsWaiting(SceneObject vehicle) => vehicle.TryFind(out VehicleComponents? hub) && hub.type == VehicleType.Car
        && vehicle.TryFind(out Health? health) && !health.Dead()
        && vehicle.TryFind(out Body? body) && body.Velocity.Length() < 1;

    internal static void GetInto(Bot bot, SceneObject? vehicle)
    {
        if (!vehicle.Exists())
            return;
        var away = bot.Away(vehicle);
        if (away > 12)
            bot.Hold(Key.LeftShift);
        var isCar = vehicle.Find<VehicleComponents>()!.type == VehicleType.Car;
        if (away > (isCar ? 5 : 0.9f) || bot.IsAtDoor)
            bot.GoTo(vehicle.Transform.Position);
        // To a car's door the hero finds the way by himself, if nobody disturbs him; anything else one has to stand beside.
        if (!bot.IsAtDoor && away < (isCar ? 5 : 2))
            bot.Press(Key.E, every: isCar ? 5 : 1);
    }

    void Drive(Bot bot)
    {
        // One call in 250 draws a direction, which may be the same again.
        if (bot.Random.Next(250) == 0)
            quarter = bot.Random.Next(4);
        var vehicle = bot.Hero.Transform!.Object.Root.Transform;
        var turn = Maths.DeltaAngle(vehicle.EulerAngles.Y, quarter * 90);
        var speed = vehicle.Object.Find<Body>().OrNull()?.Velocity.Length() ?? 0;
        // Slow for over 1.5 seconds counts as stuck. At 10 both times become 11.5: he reverses
        // until then, and if still slow has until 13 to get going before reversing again.
        if (speed > 1)
            stuckSince = bot.Elapsed;
        else if (bot.Elapsed - stuckSince > Stuck)
            (stuckSince, backUntil) = (bot.Elapsed + Stuck, bot.Elapsed + Stuck);
        var goesBack = bot.Elapsed < backUntil;
        bot.Hold(goesBack ? Key.S : Key.W);
        // Steering is mirrored in reverse, so the nose still swings toward the wanted direction.
        if (MathF.Abs(turn) > 5)
            bot.Hold(turn > 0 != goesBack ? Key.D : Key.A);
        bot.Press(Key.O, every: 9);
        // Longest is virtual, so getting out starts three seconds before the subclass's own end:
        // at 23 here, at 32 in Joyride.
        if (bot.Elapsed > Longest - 3)
            bot.Press(Key.E, every: 1.5f);
    }
}
