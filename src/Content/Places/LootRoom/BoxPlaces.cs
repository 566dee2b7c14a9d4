namespace Content.Places.LootRoom;

/// <summary>The boxes in the order in which one looks through them, and from where each is looked at.</summary>
sealed class BoxPlaces : Component
{
    public SceneObject[] boxes = [];
    public Transform[] cameras = [];
}
