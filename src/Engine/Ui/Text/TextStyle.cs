namespace Engine.Ui;

/// <summary>Everything but the words and the room that decides how a text is laid out.</summary>
internal readonly record struct TextStyle(
    float Size,
    float SmallestSize,
    FontWeight Weight,
    Vector2 Alignment,
    float LineSpacing,
    bool Wraps,
    bool HasMarkup,
    TextOverflow Overflow);
