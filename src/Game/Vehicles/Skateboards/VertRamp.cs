namespace App.Vehicles;

/// <summary>
/// A ramp whose wall can be ridden. As skaters say, vert is the steep part of the wall, and coping its upper edge. All answers are in
/// the world.
/// </summary>
public sealed class VertRamp : Component
{
    public RampData rampData = new();

    public Vector3 TranslateCopingPosition() => Transform.TransformPoint(rampData.copingPosition);

    public Vector3 TranslateVertNormal() => Maths.SafeNormalize(Transform.TransformDirection(rampData.vertNormal));

    public Vector3 TranslateMinVertPoint() => Transform.TransformPoint(new(0, rampData.minVertY, 0));

    public float TranslateMinVertY() => TranslateMinVertPoint().Y;

    public float TranslateVertY(float y) => Transform.TransformPoint(new(0, y, 0)).Y;
}
