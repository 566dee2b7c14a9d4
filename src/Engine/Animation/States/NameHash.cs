namespace Engine.Animation;

/// <summary>
/// The number that stands for a parameter, state or tag name. Everything that takes one also takes the name itself; code that
/// asks every frame keeps the number.
/// </summary>
public readonly record struct NameHash(int Value)
{
    public static implicit operator NameHash(int value) => new(value);

    public static implicit operator NameHash(string name) => new(Of(name));

    /// <summary>The same in every run, and never 0.</summary>
    public static int Of(string name)
    {
        var hash = 2166136261u;
        foreach (var letter in name)
            hash = (hash ^ letter) * 16777619;
        return hash == 0 ? 1 : (int)hash;
    }
}
