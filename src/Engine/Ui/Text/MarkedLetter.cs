namespace Engine.Ui;

/// <summary>One character of a text after its markup was taken out. Without a colour it has the label's own.</summary>
internal readonly record struct MarkedLetter(int Character, Color? Color, bool Bold, int Index);
