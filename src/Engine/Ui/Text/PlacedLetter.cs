namespace Engine.Ui;

/// <summary>A letter with its pen position, measured from the top left corner of the text's rectangle, y up.</summary>
internal readonly record struct PlacedLetter(FontCut Cut, ushort Glyph, float X, float Y, Color? Color);
