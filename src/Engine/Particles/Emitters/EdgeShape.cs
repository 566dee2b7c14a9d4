namespace Engine.Particles.Emitters;

/// <summary>From a line to the object's left and right.</summary>
public sealed class EdgeShape : EmitterShape
{
    public float length = 1;
    public Vector3 axis = Vector3.UnitZ;

    protected override (Vector3 Position, Vector3 Direction) Pick(ref Luck luck) =>
        (Vector3.UnitX * (length * (luck.Next() - 0.5f)), Maths.SafeNormalize(axis));
}
