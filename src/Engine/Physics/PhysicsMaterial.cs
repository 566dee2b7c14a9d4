namespace Engine.Physics;

/// <summary>How a surface grips and bounces. Colliders without one use <see cref="Default"/>.</summary>
public sealed class PhysicsMaterial : Asset
{
    public static readonly PhysicsMaterial Default = new();

    public float friction = 0.6f;

    /// <summary>0 to 1: the part of the speed that a hit gives back.</summary>
    public float bounciness;

    public MaterialCombine frictionCombine;
    public MaterialCombine bounceCombine;

    internal static (float Friction, float Bounciness) Between(PhysicsMaterial? one, PhysicsMaterial? other)
    {
        one ??= Default;
        other ??= Default;
        return (Combine(one.friction, other.friction, Stronger(one.frictionCombine, other.frictionCombine)),
            Math.Clamp(Combine(one.bounciness, other.bounciness, Stronger(one.bounceCombine, other.bounceCombine)), 0, 1));
    }

    static MaterialCombine Stronger(MaterialCombine one, MaterialCombine other) => one > other ? one : other;

    static float Combine(float one, float other, MaterialCombine how) => how switch
    {
        MaterialCombine.Lower => MathF.Min(one, other),
        MaterialCombine.Product => one * other,
        MaterialCombine.Higher => MathF.Max(one, other),
        _ => (one + other) / 2,
    };
}

/// <summary>How the values of two touching surfaces become one; where the two disagree, the later one here counts.</summary>
public enum MaterialCombine
{
    Average,
    Lower,
    Product,
    Higher,
}
