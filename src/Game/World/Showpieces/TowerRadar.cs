namespace App.Showpieces;

/// <summary>Goes round and round, almost four seconds a turn.</summary>
public sealed class TowerRadar : Component
{
    const float DegreesPerSecond = 93;

    float angle;

    protected override void OnFrame()
    {
        Transform.LocalEulerAngles = new(0, angle, 0);
        angle += Time.Delta * DegreesPerSecond;
        if (angle >= 360)
            angle -= 360;
    }
}
