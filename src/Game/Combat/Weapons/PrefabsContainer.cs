namespace App.Core;

/// <summary>Brings the templates of weapons into a scene.</summary>
public sealed class PrefabsContainer : Component
{
    public GunPrefabsAsset gunPrefabs = new();
}
