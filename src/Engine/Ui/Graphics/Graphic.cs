namespace Engine.Ui;

/// <summary>Something visible that fills its rectangle.</summary>
public abstract class Graphic : UiPart
{
    [Authored] public Color color { get; set => Set(ref field, value); } = Color.White;

    /// <summary>Off: fingers reach what lies beneath.</summary>
    public bool catchesPointer = true;

    /// <summary>Multiplied with the colour; controls show their state with it.</summary>
    public Color Tint { get; set => Set(ref field, value); } = Color.White;

    /// <summary>The size that layouts give it when nothing else asks for one; the height may depend on the width.</summary>
    public virtual Vector2 NaturalSize(float width) => Vector2.Zero;

    internal abstract void Draw(CanvasMesh mesh);
}
