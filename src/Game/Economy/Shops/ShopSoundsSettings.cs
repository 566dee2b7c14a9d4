/*
 * Holds the shop's clips for buying, lacking money and sliding; each may be null.
 */
namespace App.Shop;

/// <summary>What one hears at a counter.</summary>
public sealed class ShopSoundsSettings : Asset
{
    public AudioClip? buyAudioClip, noMoneyAudioClip, slideAudioClip;

    public AudioClip? BuyAudioClip => buyAudioClip;

    public AudioClip? NoMoneyAudioClip => noMoneyAudioClip;

    public AudioClip? SlideAudioClip => slideAudioClip;
}
