namespace App.AI;

/// <summary>How well one sees at which distance; near zones first.</summary>
public sealed class AIScannerZonesAsset : Asset
{
    public AIScannerZone[] zones = [];

    public AIScannerZone? GetZone(float distance)
    {
        foreach (var zone in zones)
            if (zone.maxDistance >= distance)
                return zone;
        return null;
    }
}
