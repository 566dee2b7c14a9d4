namespace Engine.Ui;

/// <summary>What an object asks of the layout above it.</summary>
public sealed class LayoutItem : UiPart
{
    /// <summary>Below 0: as large as the content likes to be.</summary>
    [Authored] public float width { get; set => Set(ref field, value); } = -1;

    [Authored] public float height { get; set => Set(ref field, value); } = -1;

    /// <summary>The height while the screen is higher than wide, where words take more lines; otherwise the same as ever.</summary>
    [Authored] public float? uprightHeight { get; set => Set(ref field, value); }

    /// <summary>Its share of the room that is left over in a row or column; it also gives way when there is too little.</summary>
    [Authored] public float grow { get; set => Set(ref field, value); }

    /// <summary>Keeps its own place.</summary>
    [Authored] public bool isIgnored { get; set => Set(ref field, value); }
}
