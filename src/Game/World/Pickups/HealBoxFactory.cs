namespace App.Util;

/// <summary>Makes heal boxes. Callers put them where they belong.</summary>
public sealed class HealBoxFactory : Component
{
    public SceneObject template = null!;

    public SceneObject Create() => template.Instantiate();
}
