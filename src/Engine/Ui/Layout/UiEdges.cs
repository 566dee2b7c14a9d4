/*
 * Edge widths that layouts subtract from their room; a plain number converts to four equal edges.
 */
namespace Engine.Ui;

/// <summary>Room kept free along the four sides.</summary>
public readonly record struct UiEdges(float Left, float Bottom, float Right, float Top)
{
    public UiEdges(float all) : this(all, all, all, all) { }

    /// <summary>
    /// UiEdges(10, 4) adds 20 to the width, 8 to the height.
    /// </summary>
    public UiEdges(float sides, float ends) : this(sides, ends, sides, ends) { }

    public Vector2 Size => new(Left + Right, Bottom + Top);

    public static implicit operator UiEdges(float all) => new(all);
}
