namespace App.Core;

/// <summary>The pose of a thing under the object that holds it; the rotation in Euler degrees.</summary>
public sealed class TransformSetting
{
    public Vector3 position;
    public Vector3 rotation;
    public Vector3 scale = Vector3.One;

    /// <summary>A transform's local rotation in angles around zero, as designers write them.</summary>
    public static Vector3 TranslateRotation(Transform transform)
    {
        var (x, y, z) = (transform.LocalEulerAngles.X, transform.LocalEulerAngles.Y, transform.LocalEulerAngles.Z);
        var isUpright = Vector3.Dot(transform.Up, Vector3.UnitY) >= 0;
        if (isUpright && x >= 270)
            x -= 360;
        else if (!isUpright && x is <= 90 or >= 270)
            x = 180 - x;
        return new(x, y > 180 ? y - 360 : y, z > 180 ? z - 360 : z);
    }
}
