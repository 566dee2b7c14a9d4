namespace App.Util;

/// <summary>Makes armour to pick up. Callers put it where it belongs.</summary>
public sealed class CollectableArmorFactory : Component
{
    public SceneObject template = null!;

    public SceneObject Create() => template.Instantiate();
}
