namespace Engine.Ui;

/// <summary>
/// A rectangle that hangs on its parent's. The anchors are points of the parent, (0, 0) bottom left to (1, 1) top right; where
/// they lie apart the rectangle stretches with them. The object's transform follows, and a write to the transform moves the
/// rectangle.
/// </summary>
[CreationOrder(-1000)]
public class UiRect : UiPart
{
    [Authored] Vector2 anchored;

    [Authored] bool isUpright;

    bool isPlaced;
    Vector2 placedAt;
    Vector2 placedSize;

    [Authored] public Vector2 anchorMin { get; set => Move(ref field, value); } = new(0.5f);

    [Authored] public Vector2 anchorMax { get; set => Move(ref field, value); } = new(0.5f);

    /// <summary>The point of the rectangle that is placed, and around which it turns and grows.</summary>
    [Authored] public Vector2 pivot { get; set => Move(ref field, value); } = new(0.5f);

    /// <summary>How much larger the rectangle is than the space between its anchors.</summary>
    [Authored] public Vector2 sizeDelta { get; set => Move(ref field, value); } = new(100);

    /// <summary>From the anchors to the pivot.</summary>
    public Vector2 anchoredPosition
    {
        get { AdoptTransform(); return anchored; }
        set { AdoptTransform(); Move(ref anchored, value); }
    }

    /// <summary>
    /// Another place for screens that are higher than wide. The two change places with each other: this is the one that the
    /// rectangle doesn't have now.
    /// </summary>
    [Authored] public UiPlace? OtherPlace { get; set; }

    /// <summary>A passing displacement by an animation; no part of the anchored position.</summary>
    internal Vector2 Shift { get; set => Move(ref field, value); }

    public Vector2 Size
    {
        get => sizeDelta + (anchorMin == anchorMax ? Vector2.Zero : ParentSize * (anchorMax - anchorMin));
        set => sizeDelta += value - Size;
    }

    /// <summary>Around the pivot, in the transform's own units.</summary>
    public UiArea Area
    {
        get
        {
            var size = Size;
            return new(-pivot * size, (Vector2.One - pivot) * size);
        }
    }

    /// <summary>Whether a point in the pixels (or, on a canvas in the world, the metres) of the world lies inside.</summary>
    public bool Contains(Vector3 point)
    {
        var local = Transform.InverseTransformPoint(point);
        return Area.Contains(new(local.X, local.Y));
    }

    /// <summary>
    /// The point of this rectangle's plane that is seen at a pixel, in its own units; none where a canvas in the world is not.
    /// </summary>
    public Vector2? PointAt(Vector2 pixel)
    {
        if (Root.OrNull() is not { } root || CanvasWorld.PointOn(root, pixel) is not { } point)
            return null;
        var local = Transform.InverseTransformPoint(point);
        return new(local.X, local.Y);
    }

    /// <summary>The canvas on which it is shown.</summary>
    internal Canvas? Root
    {
        get
        {
            Canvas? root = null;
            for (var at = Object; at.Exists(); at = at.Parent)
                if (at.TryFind(out Canvas? canvas))
                    root = canvas;
            return root;
        }
    }

    protected UiRect? Above => Object.Parent.OrNull()?.Find<UiRect>();

    Vector2 ParentSize => Above.OrNull()?.Size ?? Vector2.Zero;

    /// <summary>Where the pivot stands in the parent's units while the anchored position is zero.</summary>
    Vector2 Home => Above.OrNull() is { } above
        ? above.Area.Min + above.Size * (anchorMin + (anchorMax - anchorMin) * pivot)
        : Vector2.Zero;

    /// <summary>Fills the parent but for the margins.</summary>
    public void Stretch(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        (anchorMin, anchorMax) = (Vector2.Zero, Vector2.One);
        sizeDelta = new(-left - right, -bottom - top);
        anchoredPosition = new Vector2(left, bottom) + pivot * sizeDelta;
    }

    protected override void OnCreated()
    {
        isPlaced = true;
        placedAt = Flat(Transform.LocalPosition);
        Settle();
    }

    /// <summary>Brings the transform in line with the anchors, here and, where the size has changed, below.</summary>
    internal void Settle()
    {
        if (!isPlaced)
            return;
        AdoptTransform();
        TakeOtherPlace();
        PlaceTransform();
        var size = Size;
        if (size == placedSize)
            return;
        placedSize = size;
        Redraw();
        foreach (var child in Object.Children)
            child.Find<UiRect>().OrNull()?.Settle();
    }

    void TakeOtherPlace()
    {
        if (OtherPlace is not { } place || isUpright == Screen.IsUpright)
            return;
        isUpright = !isUpright;
        OtherPlace = UiPlace.Of(this);
        place.Give(this);
    }

    private protected virtual void PlaceTransform()
    {
        var target = Home + anchored + Shift;
        if (target == placedAt && target == Flat(Transform.LocalPosition))
            return;
        placedAt = target;
        Transform.LocalPosition = new(target, Transform.LocalPosition.Z);
    }

    /// <summary>Somebody has moved the transform: the anchored position follows, under a new parent too.</summary>
    void AdoptTransform()
    {
        if (!isPlaced || Flat(Transform.LocalPosition) == placedAt)
            return;
        placedAt = Flat(Transform.LocalPosition);
        anchored = placedAt - Home - Shift;
    }

    void Move(ref Vector2 field, Vector2 value)
    {
        if (Set(ref field, value))
            Settle();
    }

    static Vector2 Flat(Vector3 value) => new(value.X, value.Y);
}
