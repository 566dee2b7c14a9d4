namespace App.Ads;

/// <summary>An edition's advertising.</summary>
public sealed class AdsSettings : Asset;
