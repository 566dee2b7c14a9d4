namespace App.Vehicles;

/// <summary>An imagined gearbox, to be heard only: the revs rise through each gear and fall with the change.</summary>
sealed class Gearbox
{
    /// <summary>The share of what is missing that the revs make up for in a second.</summary>
    const float Response = 5;

    float factor;

    /// <summary>From 0.</summary>
    public int Gear { get; private set; }

    /// <summary>0 to 1.</summary>
    public float Revs { get; private set; }

    /// <param name="speed">The share of the top speed.</param>
    /// <param name="boundary">Splits low from high revs, 0 to 1.</param>
    public void Update(float speed, int gears, float boundary)
    {
        var (begin, end) = ((float)Gear / gears, (Gear + 1f) / gears);
        factor = Maths.Lerp(factor, Maths.InverseLerp(begin, end, speed), Time.Delta * Response);
        // Each gear begins and ends at higher revs than the one before.
        var low = boundary * (1 - (1 - begin) * (1 - begin));
        var high = (1 - begin) * boundary + begin;
        Revs = Maths.LerpUnclamped(low, high, factor);

        if (Gear > 0 && speed < begin)
            Gear--;
        else if (Gear < gears - 1 && speed > end)
            Gear++;
    }
}
