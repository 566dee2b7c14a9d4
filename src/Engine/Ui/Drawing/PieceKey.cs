namespace Engine.Ui;

/// <summary>One picture in the atlas: who draws it, and up to three numbers that say which one and how large.</summary>
internal readonly record struct PieceKey(IPieceSource Source, int A, int B = 0, int C = 0);
