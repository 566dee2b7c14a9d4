namespace Engine.Ui;

/// <summary>A row from left to right.</summary>
public sealed class HorizontalLayout : LineLayout
{
    /// <summary>It turns into a column while the screen is higher than wide.</summary>
    [Authored] public bool turnsUpright { get; set => Set(ref field, value); }

    private protected override bool IsVertical => turnsUpright && Screen.IsUpright;
}
