namespace Engine.Ui;

/// <summary>What happens to a text that is larger than its rectangle.</summary>
public enum TextOverflow
{
    /// <summary>It is drawn beyond the edges.</summary>
    Spill,

    /// <summary>It ends with an ellipsis.</summary>
    Cut,

    /// <summary>The letters get smaller until it fits, down to the smallest size allowed.</summary>
    Shrink,
}
