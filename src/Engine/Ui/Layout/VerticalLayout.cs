namespace Engine.Ui;

/// <summary>A column from the top down.</summary>
public sealed class VerticalLayout : LineLayout
{
    private protected override bool IsVertical => true;
}
