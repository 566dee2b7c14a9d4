namespace App.Clothing;

/// <summary>Paints layers onto the picture of one surface.</summary>
public sealed class TextureCombiner(Material material, IReadOnlyList<RenderChannel.PropertyChannel> layers)
{
    public void Apply()
    {
        if (material.texture is { } picture)
            material.texture = new RenderChannel(picture, layers).Render();
    }
}
