namespace App.GUI;

/// <summary>The boss fight under way, or the last one.</summary>
public sealed class BossVars
{
    public readonly FloatVar health = new(1);
    public readonly StringVar name = new();
}
