using System.Runtime.InteropServices;

namespace Engine.Ui;

/// <summary>All canvases that are on, and the moments of the frame at which they work.</summary>
public static class CanvasWorld
{
    static readonly List<Canvas> canvases = [];

    /// <summary>In drawing order; the last one lies on top.</summary>
    public static ReadOnlySpan<Canvas> Canvases => CollectionsMarshal.AsSpan(canvases);

    public static Atlas Atlas { get; } = new();

    internal static bool IsWorldCovered
    {
        get
        {
            foreach (var canvas in canvases)
                if (canvas.coversWorld && !canvas.IsFading)
                    return true;
            return false;
        }
    }

    /// <summary>Before the frame callbacks, so that these see what was pressed in this very frame.</summary>
    internal static void DispatchPointers() => Pointers.Dispatch();

    /// <summary>After the late frame callbacks: lays out and draws what has changed.</summary>
    internal static void Update()
    {
        canvases.RemoveAll(static canvas => !canvas.Exists());
        SortCanvases();
        // Running out of room in the atlas throws out what earlier canvases already use.
        const int mostRounds = 3;
        for (var round = 0; round < mostRounds; round++)
        {
            var generation = Atlas.Generation;
            for (var i = canvases.Count - 1; i >= 0; i--)
                canvases[i].Refresh();
            if (generation == Atlas.Generation)
                break;
        }
    }

    internal static void Reset()
    {
        canvases.Clear();
        Pointers.Reset();
        Selection.Reset();
    }

    /// <summary>The topmost graphic that catches a finger at this pixel, if any.</summary>
    public static Graphic? Hit(Vector2 pixel)
    {
        for (var i = canvases.Count - 1; i >= 0; i--)
            if (!canvases[i].IsFading && PointOn(canvases[i], pixel) is { } point
                && CanvasTree.Hit(canvases[i].Object, point).OrNull() is { } hit)
                return hit;
        return null;
    }

    /// <summary>The world point of a canvas that is seen at a pixel.</summary>
    internal static Vector3? PointOn(Canvas canvas, Vector2 pixel)
    {
        if (canvas.kind == CanvasKind.Screen)
            return new Vector3(pixel, 0);
        if (!Camera.Main.Exists())
            return null;
        var ray = Camera.Main.ScreenRay(pixel);
        var across = Vector3.Dot(ray.Direction, canvas.Transform.Forward);
        var distance = Vector3.Dot(canvas.Transform.Position - ray.Origin, canvas.Transform.Forward) / across;
        // Seen from behind, a canvas cannot be touched.
        return across > 0 && distance > 0 ? ray.At(distance) : null;
    }

    internal static void Add(Canvas canvas) => canvases.Add(canvas);

    internal static void Remove(Canvas canvas) => canvases.Remove(canvas);

    /// <summary>Those in the world lie below those on the screen; equals stay in the order in which they appeared.</summary>
    static void SortCanvases()
    {
        for (var i = 1; i < canvases.Count; i++)
            for (var j = i; j > 0 && IsAbove(canvases[j - 1], canvases[j]); j--)
                (canvases[j - 1], canvases[j]) = (canvases[j], canvases[j - 1]);
    }

    static bool IsAbove(Canvas a, Canvas b) => a.kind == b.kind ? a.sortOrder > b.sortOrder : a.kind < b.kind;
}
