namespace Engine.Rendering;

/// <summary>Anything that is seen: a mesh, a skinned body, particles, a line.</summary>
[Scenery]
public abstract class Renderer : Component
{
    /// <summary>Nothing given: plain white.</summary>
    static readonly Material[] unset = [Material.Plain(Color.White)];

    /// <summary>
    /// One for each part of the mesh. Any further one draws the whole mesh again on top: fire, ice, stone. Assign a new array to
    /// change them.
    /// </summary>
    [Authored]
    public Material[] materials { get; set { field = value.Length > 0 ? value : unset; Changed(); } } = unset;

    /// <summary>The first material. It is shared: what is written to it shows on all that use it.</summary>
    public Material material
    {
        get => materials[0];
        set => materials = [value, .. materials.AsSpan(1)];
    }

    /// <summary>Throws a shadow in the sun.</summary>
    [Authored]
    public bool castsShadow { get; set { field = value; Changed(); } } = true;

    /// <summary>Null as long as nothing is overridden.</summary>
    public MaterialOverrides? Overrides { get; set { field = value; Changed(); } }

    /// <summary>The upright box around it in the world.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>Stood in the view of a camera when the last picture was drawn.</summary>
    public bool IsVisible => IsActiveAndEnabled && RenderWorld.IsSeen(this);

    /// <summary>
    /// Between these distances from the camera it is drawn, and at the last one the thing first changes; set by a
    /// <see cref="LodGroup"/>.
    /// </summary>
    internal (float From, float To, float FirstChange) DetailRange { get; set { field = value; Changed(); } } = Always;

    /// <summary>Whose distance from the camera counts for the range; null for the own one.</summary>
    internal Renderer? RangeOf { get; set; }

    internal static (float, float, float) Always => (0, float.MaxValue, float.MaxValue);

    internal bool HasLevels => DetailRange != Always;

    /// <summary>Place among the renderers that are drawn one by one, or -1.</summary>
    internal int MoverIndex { get; set; } = -1;

    internal bool WasVisible { get; set; }

    /// <summary>Replaces the shared material by a copy that only this renderer uses, and answers it.</summary>
    public Material OwnMaterial(int index = 0)
    {
        var own = (Material[])materials.Clone();
        own[index] = own[index].Copy();
        materials = own;
        return own[index];
    }

    /// <summary>Draws the whole mesh once more with this material, until it is removed.</summary>
    public void AddOverlay(Material overlay) => materials = [.. materials, overlay];

    public void RemoveOverlay(Material overlay) => materials = [.. materials.Where(material => material != overlay)];

    protected override void OnEnabled() => RenderWorld.Add(this);

    protected override void OnDisabled() => RenderWorld.Remove(this);

    /// <summary>Something was assigned that decides how it is drawn.</summary>
    private protected virtual void Changed() { }
}
