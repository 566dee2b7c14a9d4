namespace App.Vehicles;

/// <summary>How fast a board turns to the ground below it. Degrees a second.</summary>
public sealed class SkateboardRotationFix
{
    /// <summary>Degrees off at which the upper speeds count.</summary>
    const float FarOff = 45;

    /// <summary>Metres a second at which the factors count fully.</summary>
    public float maxSpeed = 20;
    public float minFixSpeed = 20, maxFixSpeed = 50, speedCoeff = 2;
    public float rampMinFixSpeed = 20, rampMaxFixSpeed = 50, rampSpeedCoeff = 4;

    public float GetFixSpeed(float angleDifference, float velocityMagnitude, bool useRampSpeeds, bool useRampSpeedCoeff)
    {
        var (slow, fast) = useRampSpeeds ? (rampMinFixSpeed, rampMaxFixSpeed) : (minFixSpeed, maxFixSpeed);
        return Maths.Lerp(slow, fast, angleDifference / FarOff)
            * Maths.Lerp(1, useRampSpeedCoeff ? rampSpeedCoeff : speedCoeff, velocityMagnitude / maxSpeed);
    }

    public float GetMaxSpeed() => maxFixSpeed * rampSpeedCoeff;
}
