namespace Engine.Ui;

/// <summary>A row from left to right.</summary>
public sealed class HorizontalLayout : LineLayout
{
    private protected override bool IsVertical => false;
}
