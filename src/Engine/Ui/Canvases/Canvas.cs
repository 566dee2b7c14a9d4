namespace Engine.Ui;

/// <summary>
/// The root of a tree of rectangles that is shown and touched. A disabled canvas does neither, while the components below it
/// go on. A canvas below another one only serves as such a switch.
/// </summary>
public sealed class Canvas : UiRect
{
    public CanvasKind kind;

    /// <summary>Higher ones lie on top.</summary>
    [Authored] public int sortOrder { get; set => Set(ref field, value); }

    /// <summary>Nothing of the world can be seen past it, so that is not drawn, only made ready bit by bit.</summary>
    public bool coversWorld;

    /// <summary>
    /// A screen of this size has one pixel a unit; on others everything grows or shrinks so that this much always fits.
    /// </summary>
    public Vector2 referenceSize = new(1280, 720);

    /// <summary>The same for screens that are higher than wide, where little stands side by side.</summary>
    public Vector2 uprightSize = new(640, 960);

    /// <summary>For a canvas in the world: pixels drawn for each of its units.</summary>
    public float sharpness = 2;

    /// <summary>
    /// When it is hidden it stays to be seen for so many real seconds, paler and paler. Nothing on it can be touched by then.
    /// </summary>
    public float secondsToFade;

    CanvasMesh? mesh;
    float fade;
    long drawnStamp;
    int drawnGeneration;

    /// <summary>What is to be drawn. The quads of a canvas in the world are in its own units.</summary>
    public CanvasMesh Mesh => mesh ??= new CanvasMesh(CanvasWorld.Atlas);

    /// <summary>Hidden already, but not yet gone from the screen.</summary>
    internal bool IsFading => fade > 0;

    public bool IsRoot => !(Object.Parent.OrNull()?.FindAbove<Canvas>(includeInactive: true)).Exists();

    /// <summary>Pixels a unit.</summary>
    public float PixelScale
    {
        get
        {
            if (kind == CanvasKind.World)
                return sharpness;
            var fits = Screen.Size / (Screen.IsUpright ? uprightSize : referenceSize);
            return Math.Min(fits.X, fits.Y);
        }
    }

    protected override void OnEnabled()
    {
        drawnStamp = 0;
        if (IsFading)
            fade = 0;
        else if (IsRoot)
            CanvasWorld.Add(this);
    }

    protected override void OnDisabled()
    {
        if (secondsToFade > 0 && IsRoot)
            fade = secondsToFade;
        else
            CanvasWorld.Remove(this);
    }

    /// <summary>Lays out and draws, if anything on the canvas has changed.</summary>
    public void Refresh()
    {
        if (IsFading)
        {
            Fade();
            return;
        }
        Settle();
        var stamp = CanvasTree.Stamp(Object);
        if (stamp == drawnStamp && drawnGeneration == Mesh.Atlas.Generation)
            return;
        CanvasTree.Arrange(Object);
        drawnGeneration = Mesh.Atlas.Generation;
        Mesh.Clear();
        CanvasTree.Draw(this, alpha: 1);
        drawnStamp = CanvasTree.Stamp(Object);
    }

    void Fade()
    {
        Mesh.Clear();
        fade -= Time.RealDelta;
        if (IsFading)
            CanvasTree.Draw(this, fade / secondsToFade);
        else
            CanvasWorld.Remove(this);
    }

    private protected override void PlaceTransform()
    {
        if (!IsRoot)
        {
            base.PlaceTransform();
            return;
        }
        if (kind == CanvasKind.World)
            return;
        var scale = PixelScale;
        var position = new Vector3(Screen.Size * pivot, 0);
        sizeDelta = Screen.Size / scale;
        if (Transform.LocalPosition != position)
            Transform.LocalPosition = position;
        if (Transform.LocalScale != new Vector3(scale))
            Transform.LocalScale = new Vector3(scale);
    }
}
