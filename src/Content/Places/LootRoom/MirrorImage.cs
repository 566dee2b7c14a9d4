namespace Content.Places.LootRoom;

/// <summary>Does below the floor whatever the original does above it.</summary>
sealed class MirrorImage : Component
{
    public Transform original = null!;

    protected override void OnLateFrame()
    {
        if (original.Exists())
            Follow(original, Transform);
    }

    static void Follow(Transform original, Transform image)
    {
        var (place, turn) = (original.LocalPosition, original.LocalRotation);
        // Something without a size is gone, for one sees the image through the floor that is not there.
        image.LocalScale = original.Object.Active ? original.LocalScale : Vector3.Zero;
        image.SetLocalPose(place with { Y = -place.Y }, new(-turn.X, turn.Y, -turn.Z, turn.W));
        for (var part = 0; part < image.Object.Children.Count; part++)
            Follow(original.Object.Children[part].Transform, image.Object.Children[part].Transform);
    }
}
