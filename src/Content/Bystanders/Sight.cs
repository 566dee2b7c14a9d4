namespace Content.Bystanders;

static class Sight
{
    /// <summary>Near one feels somebody behind one's back; further off one has to look his way, and far off only follows him.</summary>
    [Asset("Settings/Sight")]
    static AIScannerZonesAsset People() => new()
    {
        zones =
        [
            new() { maxDistance = 8, trackNew = true, keepTrackDuration = 6, use360Angle = true, useRaycast = true },
            new() { maxDistance = 35, trackNew = true, keepTrackDuration = 6, useRaycast = true, useRaycastTracked = true },
            new() { maxDistance = 70, keepTrackDuration = 3, useRaycast = true, useRaycastTracked = true },
        ],
    };

    /// <summary>From a police car: over the roofs of the others, and down a whole street.</summary>
    [Asset("Settings/Lookout")]
    static AIScannerZonesAsset Patrol() => new()
    {
        zones =
        [
            new() { maxDistance = 10, trackNew = true, keepTrackDuration = 6, use360Angle = true, useRaycast = true },
            new() { maxDistance = 45, trackNew = true, keepTrackDuration = 6, useRaycast = true, useRaycastTracked = true },
            new() { maxDistance = 110, keepTrackDuration = 3, useRaycast = true, useRaycastTracked = true },
        ],
    };
}
