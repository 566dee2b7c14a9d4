namespace Engine.Ui;

/// <summary>
/// Quads that are drawn in one go, four corners each. Without a texture they show the atlas and their colours are
/// premultiplied, like the atlas itself; with one both are not.
/// </summary>
public readonly record struct UiBatch(Texture? Texture, int FirstQuad, int QuadCount);
