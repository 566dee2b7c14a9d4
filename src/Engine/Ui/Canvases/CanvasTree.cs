/*
 * Works on the scene objects below a canvas by plain recursion that skips inactive children and
 * keeps nothing between calls. Arranging goes from parent to child, because a child's rectangle is
 * measured against its parent's. Drawing paints an object first and then its children in list
 * order. The hit test goes through the children backwards, so that what was painted last is found
 * first.
 */
namespace Engine.Ui;

/// <summary>
/// The walks over the active objects below a canvas: has anything changed, layout, drawing, what lies under a finger.
/// </summary>
internal static class CanvasTree
{
    /// <summary>A number that changes with everything that could change the picture.</summary>
    public static long Stamp(SceneObject at)
    {
        // Multiplying by 31 at each step makes order count, so swapping two siblings normally
        // changes the result too.
        var stamp = at.Serial * 31 + at.Transform.Version;
        foreach (var component in at.Components)
            if (component is UiPart part)
                stamp = stamp * 31 + (part.Enabled ? part.Version : -1);
        foreach (var child in at.Children)
            if (child.Active)
                stamp = stamp * 31 + Stamp(child);
        return stamp;
    }

    /// <summary>
    /// The object's own rectangle settles before its rules run, and both come before the children,
    /// which build on the result.
    /// </summary>
    public static void Arrange(SceneObject at)
    {
        at.Find<UiRect>().OrNull()?.Settle();
        foreach (var component in at.Components)
            if (component is LayoutRule { Enabled: true } rule)
                rule.Arrange();
        foreach (var child in at.Children)
            if (child.Active)
                Arrange(child);
    }

    public static void Draw(Canvas canvas, float alpha)
    {
        var toCanvas = canvas.kind == CanvasKind.World ? canvas.Transform.WorldToLocal : Matrix4x4.Identity;
        Draw(canvas, canvas.Object, toCanvas, alpha);
    }

    /// <summary>The topmost graphic that catches a finger at this point of the world.</summary>
    public static Graphic? Hit(SceneObject at, Vector3 point)
    {
        // A later graphic on the same object replaces an earlier one, as it is painted over it.
        // The mask cuts off only the children; the object's own graphics can still be hit outside
        // it.
        Graphic? own = null;
        var isCut = false;
        foreach (var component in at.Components)
            if (component is Canvas { Enabled: false } or CanvasGroup { Enabled: true, CatchesPointer: false })
                return null;
            else if (component is Mask { Enabled: true } mask)
                isCut = !mask.Rect.Contains(point);
            else if (component is Graphic { Enabled: true, catchesPointer: true } graphic && graphic.Rect.Contains(point))
                own = graphic;

        for (var i = at.Children.Count - 1; i >= 0 && !isCut; i--)
            if (at.Children[i].Active && Hit(at.Children[i], point).OrNull() is { } hit)
                return hit;
        return own;
    }

    /// <summary>
    /// Alpha is passed by value, so a group dims its own branch and not its siblings: 0.5 inside
    /// 0.5 draws at 0.25.
    /// </summary>
    static void Draw(Canvas canvas, SceneObject at, in Matrix4x4 toCanvas, float alpha)
    {
        Mask? mask = null;
        foreach (var component in at.Components)
            if (component is Canvas { Enabled: false })
                return;
            else if (component is CanvasGroup { Enabled: true } group)
                alpha *= group.ShownAlpha;
            else if (component is Mask { Enabled: true } found)
                mask = found;
        if (alpha <= 0)
            return;

        var mesh = canvas.Mesh;
        mesh.Place(at.Transform.LocalToWorld * toCanvas, canvas.PixelScale, canvas.kind == CanvasKind.Screen, alpha);
        foreach (var component in at.Components)
            if (component is Graphic { Enabled: true } graphic)
                graphic.Draw(mesh);

        // Pushed after the object's own graphics, which stay uncut, and before a child's Place
        // call changes the placement used for the corners.
        if (mask.Exists())
            mask.Push(mesh);
        foreach (var child in at.Children)
            if (child.Active)
                Draw(canvas, child, toCanvas, alpha);
        if (mask.Exists())
            mesh.Clips.Pop();
    }
}
