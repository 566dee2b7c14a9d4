namespace App.Traffic;

/// <summary>What a driver does with hands and feet: steering and throttle from -1 to 1, the brakes from 0 to 1.</summary>
readonly record struct Pedals(float Steering, float Throttle, float Brake, float Handbrake = 0)
{
    const float Common = 0.8f, Gentle = 0.5f;

    /// <summary>Metres a second below the wanted speed from which one steps on it, and above from which one brakes.</summary>
    const float TooSlow = 0.2f, TooFast = 0.4f;

    /// <param name="wanted">Metres a second, less than none backwards.</param>
    public static Pedals For(float steering, float speed, float wanted)
    {
        var gear = MathF.Sign(wanted);
        return (wanted - speed) * gear is var more && more > TooSlow ? new(steering, gear * Common, 0)
            : new(steering, 0, more > -TooFast ? 0 : Gentle);
    }
}
