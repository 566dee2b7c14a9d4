namespace Engine.Rendering;

/// <summary>Shows simpler models the farther away the camera is. Level after level, nearest first.</summary>
/// <remarks>Wakes before the renderers, so that these find their place among the merged geometry at once.</remarks>
[CreationOrder(-1)]
[Scenery]
public sealed class LodGroup : Component
{
    public List<LodLevel> levels = [];

    /// <summary>
    /// Its distance counts for all. Without one each part changes by its own, and for a step none may be seen where a large thing
    /// is made of many.
    /// </summary>
    public Renderer? whole;

    /// <summary>Multiplies the distances of all levels; larger things need their details from farther away.</summary>
    [Authored]
    public float size
    {
        get;
        set
        {
            field = value;
            if (IsActiveAndEnabled)
                Apply(true);
        }
    } = 1;

    protected override void OnEnabled() => Apply(true);

    protected override void OnDisabled() => Apply(false);

    void Apply(bool on)
    {
        var from = 0f;
        foreach (var level in levels)
        {
            var until = level.until * size;
            foreach (var renderer in level.renderers)
                if (renderer.Exists())
                    (renderer.RangeOf, renderer.DetailRange) =
                        (on ? whole : null, on ? (from, until, levels[0].until * size) : Renderer.Always);
            from = until;
        }
    }
}
