/*
 * Replaces single raw components of a rotation, which are not angles; nothing is normalised
 * afterwards, so the given numbers must fit together.
 */
namespace App.Core;

public static class QuaternionExtension
{
    public static Quaternion ReplaceAxis(this Quaternion rotation,
        float x = ValueHelper.Keep, float y = ValueHelper.Keep, float z = ValueHelper.Keep, float w = ValueHelper.Keep) => new(
        ValueHelper.ReplaceValue(x, rotation.X), ValueHelper.ReplaceValue(y, rotation.Y),
        ValueHelper.ReplaceValue(z, rotation.Z), ValueHelper.ReplaceValue(w, rotation.W));
}
