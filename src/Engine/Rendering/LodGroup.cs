namespace Engine.Rendering;

/// <summary>Shows simpler models the farther away the camera is. Level after level, nearest first.</summary>
public sealed class LodGroup : Component
{
    public List<LodLevel> levels = [];

    protected override void OnEnabled() => Apply(true);

    protected override void OnDisabled() => Apply(false);

    void Apply(bool on)
    {
        var from = 0f;
        foreach (var level in levels)
        {
            foreach (var renderer in level.renderers)
                if (renderer.Exists())
                    renderer.DetailRange = on ? (from, level.until) : (0, float.MaxValue);
            from = level.until;
        }
    }
}
