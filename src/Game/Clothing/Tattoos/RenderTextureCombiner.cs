namespace App.Clothing;

/// <summary>Paints fixed layers onto the surface of its object as soon as that appears.</summary>
public sealed class RenderTextureCombiner : Component
{
    public RenderChannel.PropertyChannel[] properties = [];

    protected override void OnFirstFrame() => ApplyProperties();

    public void ApplyProperties()
    {
        if (TryFind(out Renderer? renderer))
            new TextureCombiner(renderer.OwnMaterial(), properties).Apply();
    }
}
