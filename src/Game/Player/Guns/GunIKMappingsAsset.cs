namespace App.Player;

/// <summary>How each kind of gun is held.</summary>
public sealed class GunIKMappingsAsset : Asset
{
    public List<GunIKMapping> mappings = [];

    /// <summary>The first of that kind, or -1.</summary>
    public int GetIndex(GunType gunType) => mappings.FindIndex(mapping => mapping.gunType == gunType);

    public bool TryGetMapping(GunType gunType, out GunIKMapping mapping)
    {
        var index = GetIndex(gunType);
        mapping = index < 0 ? default : mappings[index];
        return index >= 0;
    }
}
