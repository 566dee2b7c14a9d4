namespace Engine.Animation;

/// <summary>A method that a clip calls by name, with a number, a text or nothing.</summary>
public sealed record ClipEvent(float At, string Method, object? Argument);
