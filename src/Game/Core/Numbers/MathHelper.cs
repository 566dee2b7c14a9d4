namespace App.Core;

public static class MathHelper
{
    /// <summary>Asked every frame, it is true so many times a minute on average.</summary>
    public static bool HitProbabilityPerMinute(float hitPerMinute, float deltaTime) =>
        Chance.Value <= hitPerMinute / 60 * deltaTime;

    /// <summary>Where the endless line through two points meets a sphere, in the line's direction; null when it misses.</summary>
    public static Vector3[]? LineCircleIntersection(Vector3 center, float radius, Vector3 rayStart, Vector3 rayEnd)
    {
        var along = rayEnd - rayStart;
        var offset = rayStart - center;
        var a = Vector3.Dot(along, along);
        var b = 2 * Vector3.Dot(offset, along);
        var c = Vector3.Dot(offset, offset) - radius * radius;
        var discriminant = b * b - 4 * a * c;
        if (!(discriminant >= 0) || a == 0)
            return null;
        var root = MathF.Sqrt(discriminant);
        var first = (-b - root) / (2 * a);
        var second = (root - b) / (2 * a);
        return first != second ? [rayStart + along * first, rayStart + along * second] : [rayStart + along * first];
    }

    /// <summary>
    /// The part that two segments of one line share; <paramref name="begin"/> is its end nearer to the world's origin.
    /// </summary>
    public static bool GetParallelIntersection(
        Vector3 begin1, Vector3 end1, Vector3 begin2, Vector3 end2, out Vector3 begin, out Vector3 end)
    {
        var along = Maths.SafeNormalize(end1 - begin1);
        var (from1, to1) = (0f, Vector3.Distance(begin1, end1));
        var (from2, to2) = (Vector3.Dot(begin2 - begin1, along), Vector3.Dot(end2 - begin1, along));
        if (from2 > to2)
            (from2, to2, begin2, end2) = (to2, from2, end2, begin2);

        begin = end = Vector3.Zero;
        if (along == Vector3.Zero || from2 >= to1 || to2 <= from1)
            return false;
        begin = from2 > from1 ? begin2 : begin1;
        end = to2 < to1 ? end2 : end1;
        if (end.LengthSquared() < begin.LengthSquared())
            (begin, end) = (end, begin);
        return true;
    }
}
