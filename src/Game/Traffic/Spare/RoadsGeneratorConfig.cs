namespace App.Traffic;

/// <summary>The pieces of which a drawing tool would lay roads, and what it would draw of them.</summary>
public sealed class RoadsGeneratorConfig : Asset
{
    public const bool showOnlyActiveRoutes = true, showOnlyFirstSegmentGizmo = true;

    public SceneObject? vertical, horizontal, northEast, northWest, southEast, southWest, connector;
}
