namespace App.Util;

/// <summary>The part of the world in which aircraft may fly.</summary>
public sealed class SceneBorders : Component
{
    public Bounds borders;

    public Bounds BorderBounds => borders;
}
