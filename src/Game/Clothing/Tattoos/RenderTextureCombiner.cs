namespace App.Clothing;

/// <summary>Paints fixed layers as soon as it appears.</summary>
public sealed class RenderTextureCombiner : Component
{
    public RenderChannel.PropertyChannel[] properties = [];

    /// <summary>What they are painted on, wherever it shows; none: the surface of this object alone.</summary>
    public Material? material;

    protected override void OnFirstFrame() => ApplyProperties();

    public void ApplyProperties()
    {
        if ((material ?? Find<Renderer>().OrNull()?.OwnMaterial()) is { } surface)
            new TextureCombiner(surface, properties).Apply();
    }
}
