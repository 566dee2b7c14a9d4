namespace App.Vehicles;

/// <summary>
/// What steering keys make of a wheel or a handlebar. A short press turns it a little at once, a longer one on to the full lock: so a turn
/// grows evenly with the time for which a key is pressed, and a tap keeps a vehicle in its lane. Whoever lets go drives straight on.
/// </summary>
/// <param name="little">The share of the full lock that a key reaches at once.</param>
/// <param name="slowest">Metres a second: ahead the keys turn it at any slower pace as at this one.</param>
sealed class KeySteering(float little, float slowest = 0)
{
    /// <summary>Locks a second: up to a little, from there on in a city's traffic, and back to the middle.</summary>
    const float Quick = 5, Turning = 1, LettingGo = 30;

    /// <summary>Metres a second: a crawling vehicle turns slowly enough, and needs the whole lock soon.</summary>
    internal const float Crawling = 3, City = 6;

    /// <summary>-1 is the full lock to the left, 1 to the right.</summary>
    public float Turned { get; private set; }

    /// <summary>The same for the keys, which don't ask how fast the vehicle is.</summary>
    public float Input { get; private set; }

    /// <summary>A steering key is down.</summary>
    public bool IsHeld { get; private set; }

    public void Reset() => (Turned, Input, IsHeld) = (0, 0, false);

    /// <summary>In each physics step.</summary>
    /// <param name="speed">Metres a second.</param>
    public void Step(float speed)
    {
        var former = Input;
        Input = VehicleInputsHelper.GetHorizontalInput(former);
        IsHeld = Input != 0 && MathF.Abs(Input) >= MathF.Abs(former);
        var goal = IsHeld ? Input : 0;
        var pace = speed < 0 ? -speed : MathF.Max(speed, slowest);
        var rate = goal * Turned < 0 || goal == 0 ? LettingGo
            : MathF.Abs(Turned) < little ? Quick
            : Maths.Lerp(Quick, Turning, Maths.InverseLerp(Crawling, City, pace));
        Turned = Maths.MoveTowards(Turned, goal, rate * Time.PhysicsStep);
    }
}
