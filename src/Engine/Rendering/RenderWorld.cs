namespace Engine.Rendering;

/// <summary>Everything that is enabled and can be seen, for whoever draws it, and which of it the cameras see.</summary>
internal static class RenderWorld
{
    static readonly List<Renderer> watched = new(1024);
    static readonly List<CameraView> views = [];
    static readonly Stack<CameraView> unused = [];

    /// <summary>Textures first, so that the screen can show them; then by depth.</summary>
    static readonly Comparison<Camera> drawingOrder = (a, b) =>
        (a.target is null).CompareTo(b.target is null) is var order and not 0 ? order : a.depth.CompareTo(b.depth);

    public static List<Camera> Cameras { get; } = [];

    public static List<Light> Lights { get; } = new(256);

    public static List<Sky> Skies { get; } = [];

    public static List<Occluder> Occluders { get; } = [];

    public static List<IDynamicDrawable> Drawables { get; } = new(4096);

    /// <summary>Drawn one by one because they move, bend or blend.</summary>
    public static List<Renderer> Movers { get; } = new(16_384);

    public static StaticGeometry Statics { get; } = new();

    /// <summary>Of all cameras, in the order in which they draw.</summary>
    public static List<CameraView> Views => views;

    public static void Add(Renderer renderer)
    {
        Enlist(renderer);
        foreach (var component in renderer.Object.Components)
            if (component.Handles(Callbacks.Visible | Callbacks.Hidden))
            {
                watched.Add(renderer);
                break;
            }
    }

    public static void Remove(Renderer renderer)
    {
        Delist(renderer);
        if (watched.Remove(renderer) && renderer.WasVisible)
            TellVisibility(renderer, false);
    }

    /// <summary>It may have to change between the merged geometry and the movers.</summary>
    public static void Reconsider(MeshRenderer renderer)
    {
        Delist(renderer);
        Enlist(renderer);
    }

    public static bool IsSeen(Renderer renderer)
    {
        var bounds = renderer.Bounds;
        foreach (var view in views)
            if (view.Sees(renderer, bounds))
                return true;
        return false;
    }

    /// <summary>Once a frame, when everything stands where it will be drawn.</summary>
    public static void Update()
    {
        Statics.Update();
        Reset();
        Cameras.Sort(drawingOrder);
        foreach (var camera in Cameras)
        {
            var view = unused.Count > 0 ? unused.Pop() : new();
            view.Update(camera);
            views.Add(view);
        }
        // Whoever is told may switch others off.
        for (var i = watched.Count - 1; i >= 0; i--)
            if (i < watched.Count && IsSeen(watched[i]) != watched[i].WasVisible)
                TellVisibility(watched[i], !watched[i].WasVisible);
    }

    /// <summary>The cameras have seen nothing yet.</summary>
    public static void Reset()
    {
        foreach (var view in views)
        {
            view.Leave();
            unused.Push(view);
        }
        views.Clear();
    }

    static void Enlist(Renderer renderer)
    {
        if (renderer is IDynamicDrawable drawable)
            Drawables.Add(drawable);
        else if (renderer is MeshRenderer mesh && StaticGeometry.Takes(mesh))
            Statics.Add(mesh);
        else
        {
            renderer.MoverIndex = Movers.Count;
            Movers.Add(renderer);
        }
    }

    static void Delist(Renderer renderer)
    {
        if (renderer is IDynamicDrawable drawable)
            Drawables.Remove(drawable);
        else if (renderer.MoverIndex < 0)
            Statics.Remove((MeshRenderer)renderer);
        else
        {
            var last = Movers[^1];
            // It takes the place that becomes free.
            last.MoverIndex = renderer.MoverIndex;
            Movers[last.MoverIndex] = last;
            Movers.RemoveAt(Movers.Count - 1);
            renderer.MoverIndex = -1;
        }
    }

    static void TellVisibility(Renderer renderer, bool visible)
    {
        renderer.WasVisible = visible;
        var components = renderer.Object.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i].Enabled)
                Life.Guard(components[i], visible ? static self => self.CallVisible() : static self => self.CallHidden());
    }
}
