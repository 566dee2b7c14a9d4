using SkiaSharp;

namespace Engine.Ui;

/// <summary>Draws pictures for the atlas at an exact size in pixels: a font, an icon, a panel's corner.</summary>
internal interface IPieceSource
{
    /// <summary>The whole pixels that the piece covers around its origin, y down.</summary>
    SKRectI Measure(in PieceKey key);

    /// <summary>Draws around the origin; nothing outside the measured rectangle is kept.</summary>
    void Draw(SKCanvas canvas, in PieceKey key);
}
