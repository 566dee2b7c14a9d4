namespace App.Ads;

/// <summary>Whether a network can be used.</summary>
public sealed class AdsInitializeResult(AdsInitializeResultType resultType, Type listenerType, string? message = null)
    : ResultBase<AdsInitializeResultType>(resultType, listenerType, message);
