namespace App.Player;

/// <summary>In a menu nobody is followed.</summary>
public sealed class MenuCameraAdjust : Component
{
    protected override void OnFirstFrame()
    {
        var follower = ServiceLocator.Get<RigCamera>();
        if (follower.Exists())
            follower.Enabled = false;
    }
}
