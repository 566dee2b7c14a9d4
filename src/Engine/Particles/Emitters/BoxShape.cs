namespace Engine.Particles.Emitters;

/// <summary>From anywhere in a box, all one way. Flat, it is a patch of ground or a cloud.</summary>
public sealed class BoxShape : EmitterShape
{
    public Vector3 size = Vector3.One;
    public Vector3 axis = Vector3.UnitZ;

    protected override (Vector3 Position, Vector3 Direction) Pick(ref Luck luck) =>
        (size * new Vector3(luck.Next() - 0.5f, luck.Next() - 0.5f, luck.Next() - 0.5f), Maths.SafeNormalize(axis));
}
