using System.Diagnostics.CodeAnalysis;

namespace App.Vehicles;

/// <summary>Whatever a car pushes along before its nose slides off to the nearer side, and does not ride with it for a block.</summary>
sealed class ShovedAside
{
    /// <summary>Seconds for which it is pushed straight on, and without a touch after which it is another push.</summary>
    const float Patience = 0.4f, Pause = 0.2f;

    /// <summary>
    /// Metres a second of a car that is under way, by how much faster the thing goes aside in a second, and with which it does so at most:
    /// a van is no toy.
    /// </summary>
    const float Slowest = 3, Acceleration = 22, Ponderous = 4;

    /// <summary>Kilograms of a motorbike at most, whose tyres hold it on its way, and metres a second with which it goes aside.</summary>
    const float Slight = 400, Flung = 5;

    /// <summary>The same for pieces, which slide off the bonnet as well and don't wait.</summary>
    const float Sweeping = 14;

    /// <summary>How much a touch looks up at most: nothing is shoved on which it stands.</summary>
    const float Upright = 0.5f;

    /// <summary>Metres a second straight into a vehicle, from which on that flies aside at once, and from which on no faster.</summary>
    const float Crash = 11, Hardest = 20;

    /// <summary>
    /// The share of that speed with which it does so, and by how many radians a second its tail swings out for each metre a second. It is
    /// at most so many times as heavy as the car.
    /// </summary>
    const float Thrown = 0.35f, Spin = 0.12f, Heavier = 1.1f;

    /// <summary>Seconds in which all parts that touch belong to one crash.</summary>
    const float Duration = 0.5f;

    Body? shoved;

    /// <summary>To which side it goes: a motorbike right before the middle would sway there, now to one side, now to the other.</summary>
    int way;

    float since, feltAt = float.MinValue, thrownAt = float.MinValue;

    /// <summary>Call it for what the car hits.</summary>
    internal void Hit(Body car, in Collision touch)
    {
        var speed = MathF.Min(Hardest, MathF.Abs(Vector3.Dot(touch.RelativeVelocity, touch.Normal)));
        var before = car.Velocity - touch.Normal * (touch.Impulse / car.mass);
        if (speed < Crash || Time.PhysicsNow < thrownAt + Duration || !IsBefore(car, before, touch, out var thing, out var side)
            || thing.Object.Tag != Tags.Vehicle || thing.mass > car.mass * Heavier)
            return;
        thrownAt = Time.PhysicsNow;
        thing.Velocity += car.Transform.Right * (side * Thrown * speed);
        thing.AngularVelocity += new Vector3(0, side * Spin * speed, 0);
    }

    /// <summary>Call it in each physics step for what the car touches.</summary>
    internal void Feel(Body car, in Collision touch)
    {
        if (LooseThings.IsLoose(car, touch.OtherBody) && touch.OtherBody!.Object.Layer != Layers.Enemy)
        {
            Sweep(car, touch.OtherBody, touch.Normal);
            return;
        }
        if (!IsBefore(car, car.Velocity, touch, out var thing, out var side))
            return;
        var isNew = thing != shoved || Time.PhysicsNow > feltAt + Pause;
        // Several parts may touch.
        if (!isNew && feltAt == Time.PhysicsNow)
            return;
        if (isNew)
            (shoved, since, way) = (thing, Time.PhysicsNow, side);
        feltAt = Time.PhysicsNow;
        if (Time.PhysicsNow <= since + Patience)
            return;
        var aside = car.Transform.Right * way;
        var speed = Vector3.Dot(thing.Velocity, aside);
        thing.Velocity += aside * (thing.mass > Slight ? Math.Clamp(Ponderous - speed, 0, Acceleration * Time.PhysicsStep) : Flung - speed);
    }

    /// <param name="normal">Points at the car.</param>
    static void Sweep(Body car, Body piece, Vector3 normal)
    {
        if (MathF.Abs(Vector3.Dot(car.Velocity, car.Transform.Forward)) < Slowest)
            return;
        var aside = car.Transform.Right;
        aside *= Vector3.Dot(piece.WorldCenterOfMass - car.WorldCenterOfMass, aside) < 0 ? -1 : 1;
        // Between a bent bonnet and a door it only gets out upwards.
        var way = Vector3.Dot(aside, normal) > Upright ? Vector3.UnitY : aside;
        piece.Velocity += way * (Sweeping * Time.PhysicsStep);
    }

    /// <param name="side">Where it is nearer to get out of the way: -1 is to the left, 1 to the right.</param>
    static bool IsBefore(Body car, Vector3 velocity, in Collision touch, [NotNullWhen(true)] out Body? thing, out int side)
    {
        thing = touch.OtherBody;
        side = 0;
        if (!thing.Exists() || thing.isKinematic || MathF.Abs(touch.Normal.Y) > Upright)
            return false;
        var speed = Vector3.Dot(velocity, car.Transform.Forward);
        var place = car.Transform.InverseTransformPoint(thing.WorldCenterOfMass);
        side = place.X < 0 ? -1 : 1;
        return MathF.Abs(speed) >= Slowest && place.Z * speed >= 0;
    }
}
