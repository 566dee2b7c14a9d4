namespace App.Effects;

/// <summary>Arms of light or darkness that reach out of an effect, sway, and are drawn in when it ends.</summary>
public sealed class Tentacles : Component
{
    const int Joints = 12;

    public LineRenderer[] arms = [];

    /// <summary>Metres.</summary>
    public float length = 3;

    /// <summary>How far the tips swing aside, as a share of their length.</summary>
    public float sway = 0.35f;

    /// <summary>Share of the length by which they grow in a second.</summary>
    public float growth = 3;

    /// <summary>0: to all sides, 1: all ahead.</summary>
    public float aim;

    float reach;
    float drawnIn;

    /// <param name="speed">Share of the length that goes in a second, in tenths.</param>
    public void End(float speed) => drawnIn = speed / 10;

    protected override void OnEnabled() => (reach, drawnIn) = (0, 0);

    protected override void OnFrame()
    {
        reach = Math.Clamp(reach + Time.Delta * (drawnIn > 0 ? -drawnIn : growth), 0, 1);
        for (var arm = 0; arm < arms.Length; arm++)
            Bend(arms[arm], arm);
    }

    /// <summary>Evenly spread around a ball, like the seeds of a sunflower.</summary>
    Vector3 Direction(int number)
    {
        const float GoldenAngle = 2.3999632f;
        var height = 1 - (2 * number + 1f) / arms.Length;
        var (sin, cos) = MathF.SinCos(number * GoldenAngle);
        var around = MathF.Sqrt(1 - height * height);
        return new(cos * around, height, sin * around);
    }

    /// <summary>Each has a direction and a rhythm of its own; the waves run outwards.</summary>
    void Bend(LineRenderer arm, int number)
    {
        if (arm.points.Length != Joints)
            arm.points = new Vector3[Joints];
        var outwards = Vector3.Normalize(Vector3.Lerp(Direction(number), Vector3.UnitZ, aim));
        var aside = Vector3.Normalize(Vector3.Cross(outwards, MathF.Abs(outwards.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX));
        var above = Vector3.Cross(outwards, aside);
        for (var joint = 0; joint < Joints; joint++)
        {
            var part = joint / (Joints - 1f);
            var (sin, cos) = MathF.SinCos(Time.Now * 4 - part * 5 + number * 1.9f);
            arm.points[joint] = (outwards + (aside * sin + above * cos * 0.6f) * (sway * part)) * (part * reach * length);
        }
    }
}
