using Content.Things;

namespace Content.Places.RingHall;

/// <summary>
/// The measures on which the parts of the hall agree, in metres. Every part is built around the middle of the ring, looking from
/// the entrance along z: the left team comes from -x, the right one from x.
/// </summary>
static class HallPlan
{
    /// <summary>The x of the ring. Its fence so stands a metre outside the lines by which the fights tell who has entered it.</summary>
    public const float Middle = -3.5f;

    /// <summary>From the middle to the cell fronts, and to the walls at both ends.</summary>
    public const float HalfWidth = 14, HalfLength = 18;

    /// <summary>Of the upper cells, and of the roof.</summary>
    public const float UpperFloor = 4, Roof = 11.5f;

    public const float GalleryDepth = 2.6f;

    /// <summary>The edge of the galleries, from the middle.</summary>
    public const float GalleryEdge = HalfWidth - GalleryDepth;

    /// <summary>From the middle of the ring to its fence.</summary>
    public const float RingReach = 6.5f;
    public const float RingHeight = 0.8f;

    /// <summary>Where both teams stand in the ring, from its middle.</summary>
    public const float TeamLine = 4.6f;

    /// <summary>By so much each stands to its right: over the hero's shoulder one sees whom he is up against.</summary>
    public const float TeamAside = 1.4f;

    /// <summary>The doors through which the teams come, and the visitors' one.</summary>
    public const float TeamDoorWidth = 3.6f, EntranceWidth = 4;

    /// <summary>Of the opening in a team's door, and of its gate into the ring.</summary>
    public const float TeamPassage = 2.4f;

    public static SceneObject InPlace(this SceneObject part) => part.At(Middle, 0, 0);

    /// <summary>For all that the spotlight does not reach: it has no shadow to throw.</summary>
    public static SceneObject InShade(this SceneObject part) => part.Unshading().InPlace();
}
