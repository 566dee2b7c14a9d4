namespace Engine.Particles;

/// <summary>A start value that differs from particle to particle: write <c>2</c> or <c>(1, 3)</c>.</summary>
public readonly record struct Spread(float Least, float Most)
{
    public static implicit operator Spread(float value) => new(value, value);

    public static implicit operator Spread((float Least, float Most) range) => new(range.Least, range.Most);
}
