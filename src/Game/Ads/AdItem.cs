namespace App.Ads;

/// <summary>A place for advertising, under the name that its network knows.</summary>
public sealed record AdItem(string ID, AdType AdType);
