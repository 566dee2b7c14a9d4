namespace Engine.Rendering;

/// <summary>
/// A component that builds what it shows anew for every picture: particles, lines, trails, marks. A <see cref="Renderer"/> that
/// implements it is registered by itself; others add themselves to <see cref="RenderWorld.Drawables"/> while enabled.
/// </summary>
public interface IDynamicDrawable : IEngineObject
{
    /// <summary>Outside of a camera's view it is not asked to draw.</summary>
    Bounds Bounds { get; }

    void Draw(DrawList list, Camera camera);
}
