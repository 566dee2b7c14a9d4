namespace App.Util.Ads;

/// <summary>How a picture is cut, like 2 to 1.</summary>
public readonly record struct AspectRatio(int Width, int Height);
