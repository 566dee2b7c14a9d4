namespace Engine.Ui;

/// <summary>Shows a texture, or what a camera draws into one.</summary>
public sealed class TexturePicture(Texture texture) : Picture
{
    public Texture Texture => texture;

    public override Vector2 NaturalSize => new(texture.Width, texture.Height);

    internal override void Draw(CanvasMesh mesh, in UiArea area, Color color) =>
        mesh.Quad(mesh.ToPixels(area), texture, Vector2.Zero, Vector2.One, color);
}
