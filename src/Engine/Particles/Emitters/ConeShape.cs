namespace Engine.Particles.Emitters;

/// <summary>From a round opening, spreading by an angle: jets, fire, sparks.</summary>
public sealed class ConeShape : EmitterShape
{
    public float radius = 0.1f;

    /// <summary>Degrees between the middle and the side.</summary>
    public float angle = 20;

    public Vector3 axis = Vector3.UnitZ;

    protected override (Vector3 Position, Vector3 Direction) Pick(ref Luck luck)
    {
        // Who starts at the rim leans out most, so that the jet widens evenly.
        var start = luck.OnDisk();
        var (sin, cos) = MathF.SinCos(angle * start.Length() * Maths.DegreesToRadians);
        var aside = Maths.SafeNormalize(start);
        var turn = Maths.FromTo(Vector3.UnitZ, axis);
        return (Vector3.Transform(start * radius, turn), Vector3.Transform(aside * sin + Vector3.UnitZ * cos, turn));
    }
}
