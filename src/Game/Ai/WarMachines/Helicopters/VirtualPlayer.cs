namespace App.AI;

/// <summary>A mark where the hero is, for those who aim in the frame of their own vehicle.</summary>
public sealed class VirtualPlayer : Component
{
    Transform? playerTransform;

    protected override void OnFirstFrame() => playerTransform = ServiceLocator.GetPlayerModel().Transform;

    protected override void OnFrame()
    {
        if (playerTransform.Exists())
            Transform.Position = playerTransform.Position;
    }
}
