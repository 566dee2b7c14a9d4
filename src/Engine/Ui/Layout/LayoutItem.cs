namespace Engine.Ui;

/// <summary>What an object asks of the layout above it.</summary>
public sealed class LayoutItem : UiPart
{
    /// <summary>Below 0: as large as the content likes to be.</summary>
    [Authored] public float width { get; set => Set(ref field, value); } = -1;

    [Authored] public float height { get; set => Set(ref field, value); } = -1;

    /// <summary>Its share of the room that is left over in a row or column; it also gives way when there is too little.</summary>
    [Authored] public float grow { get; set => Set(ref field, value); }

    /// <summary>Keeps its own place.</summary>
    [Authored] public bool isIgnored { get; set => Set(ref field, value); }
}
