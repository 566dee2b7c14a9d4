/*
 * Switches off the RigCamera when OnStartInitialize is called, and reports that call and its own
 * first frame in two separate flags.
 */
namespace App.Player;

/// <summary>Among loot boxes nobody is followed. The scene says when.</summary>
public sealed class LootSceneCameraAdjust : Component, IInitializeOnCommand, IOnStartInitialize
{
    public bool IsStartCompleted { get; private set; }

    public bool IsOnStartInitialized { get; private set; }

    public void OnStartInitialize()
    {
        var follower = ServiceLocator.Get<RigCamera>();
        if (follower.Exists())
            follower.Enabled = false;
        // Set even when there was no follower to switch off.
        IsOnStartInitialized = true;
    }

    protected override void OnFirstFrame() => IsStartCompleted = true;
}
