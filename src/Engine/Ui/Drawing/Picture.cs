namespace Engine.Ui;

/// <summary>What an image can show: a panel, an icon drawn in code, or a texture.</summary>
public abstract class Picture : Asset
{
    /// <summary>The size at which it looks best, in canvas units; zero when any size will do.</summary>
    public virtual Vector2 NaturalSize => Vector2.Zero;

    /// <summary>The same for a place before the world without a panel, where an icon has a dark rim.</summary>
    public virtual Picture Rimmed => this;

    /// <summary>Fills an area given in the units of the graphic.</summary>
    internal abstract void Draw(CanvasMesh mesh, in UiArea area, Color color);

    public static implicit operator Picture(Texture texture) => new TexturePicture(texture);
}
