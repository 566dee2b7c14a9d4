/*
 * Adds the type of advertisement to the common answer, so that a receiver can tell a rewarded
 * video from an interruption.
 */
namespace App.Ads;

/// <summary>What became of an advertisement on the screen.</summary>
public sealed class AdsShowResult(AdsShowResultType resultType, Type listenerType, AdType adType, string? message = null)
    : ResultBase<AdsShowResultType>(resultType, listenerType, message)
{
    public AdType AdType { get; private set; } = adType;

    public void Initialize(AdsShowResultType resultType, Type listenerType, AdType adType, string? message = null)
    {
        // The string in third place picks the base class's method, not this one again.
        Initialize(resultType, listenerType, message);
        AdType = adType;
    }
}
