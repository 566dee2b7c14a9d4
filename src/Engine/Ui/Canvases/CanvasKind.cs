namespace Engine.Ui;

public enum CanvasKind
{
    /// <summary>Lies over the picture; its world units are the screen's pixels.</summary>
    Screen,

    /// <summary>Stands in the world where its transform puts it.</summary>
    World,
}
