/*
 * Keeps one beat pattern for each direction and ends those that should rest; beginning one is left
 * to the caller.
 */
namespace App.Player;

/// <summary>How the wings of a winged hero beat, for each way of flying.</summary>
public sealed class WingsController : Component
{
    public WingsAnimationSettings
        upWingsAnimationSettings = new(), idleWingsAnimationSettings = new(), leftWingsAnimationSettings = new(),
        rightWingsAnimationSettings = new(), frontWingsAnimationSettings = new(), backWingsAnimationSettings = new();

    /// <summary>
    /// Gathered on first use and then kept, so a pattern assigned to a field later is not ended.
    /// </summary>
    WingsAnimationSettings[] All => field ??=
    [
        upWingsAnimationSettings, idleWingsAnimationSettings, leftWingsAnimationSettings, rightWingsAnimationSettings,
        frontWingsAnimationSettings, backWingsAnimationSettings,
    ];

    /// <summary>
    /// Compares references: null ends all six.
    /// </summary>
    public void DeactivateOther(WingsAnimationSettings pattern)
    {
        foreach (var other in All)
            if (other != pattern)
                other.End();
    }

    public void DeactivateAll()
    {
        foreach (var pattern in All)
            pattern.End();
    }
}
