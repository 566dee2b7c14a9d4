namespace App.Vehicles;

/// <summary>One leg of a mech: a thigh, a shin below it and a foot below that. Its knee points backwards.</summary>
readonly struct MechLeg(Transform thigh)
{
    readonly Transform shin = thigh.Object.Children[0].Transform, foot = thigh.Object.Children[0].Children[0].Transform;

    /// <summary>Puts the ankle to a place ahead of the hip and below it, and keeps the sole level.</summary>
    public void Reach(float ahead, float below)
    {
        var (upper, lower) = (shin.LocalPosition.Length(), foot.LocalPosition.Length());
        // Thigh, shin and the way between their ends are a triangle; quite stretched or folded it would be none.
        var distance = Math.Clamp(MathF.Sqrt(ahead * ahead + below * below), MathF.Abs(upper - lower) + 0.01f, upper + lower - 0.01f);
        var bend = MathF.Acos((upper * upper + distance * distance - lower * lower) / (2 * upper * distance));
        var first = MathF.Atan2(ahead, below) - bend;
        var second = MathF.Atan2(ahead - MathF.Sin(first) * upper, below - MathF.Cos(first) * upper);
        thigh.LocalRotation = Pitch(-first);
        shin.LocalRotation = Pitch(first - second);
        foot.LocalRotation = Pitch(second);
    }

    static Quaternion Pitch(float radians) => Quaternion.CreateFromAxisAngle(Vector3.UnitX, radians);
}
