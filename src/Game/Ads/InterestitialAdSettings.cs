namespace App.Ads;

/// <summary>Advertising that comes by itself, between two stretches of play.</summary>
public sealed class InterestitialAdSettings
{
    /// <summary>Seconds from one to the next.</summary>
    public float delay = 660;
}
