namespace App.Ads;

/// <summary>Whether there is something to show.</summary>
public sealed class AdsLoadResult(AdsLoadResultType resultType, Type listenerType, string? message = null)
    : ResultBase<AdsLoadResultType>(resultType, listenerType, message);
