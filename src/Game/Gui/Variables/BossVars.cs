namespace App.GUI;

/// <summary>The boss fight under way, or the last one.</summary>
public sealed class BossVars
{
    public readonly FloatVar health = new(1);
    public readonly StringVar name = new();

    /// <summary>He has arrived, and the fight isn't over.</summary>
    public readonly BoolVar isThere = new();
}
