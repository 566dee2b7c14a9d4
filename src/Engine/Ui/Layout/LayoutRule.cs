namespace Engine.Ui;

/// <summary>Places or sizes rectangles by a rule whenever something on the canvas has changed.</summary>
public abstract class LayoutRule : UiPart
{
    internal abstract void Arrange();
}
