/*
 * Moves a content rectangle behind its parent window by shifting its anchored position. Pointer
 * handlers and bar listeners change the content's corner at once, while the late frame step glides
 * or springs it back when it is not held and then copies the outcome to the bars. Movement works
 * on the corner in window units, and Position is the same place expressed as 0 to 1 between the
 * limits. The speed left by a drag drives the glide, so whatever places the content directly sets
 * it to zero.
 */
namespace Engine.Ui;

/// <summary>
/// Shows a part of a larger content. Dragging it follows the finger and glides on; beyond the ends it gives way like rubber and
/// comes back. Runs on real time.
/// </summary>
public sealed class ScrollView : UiPart, IPointerDown, IDragBegin, IDrag, IDragEnd, IPointerScroll
{
    const float GlideLossPerSecond = 4;
    const float ReturnSeconds = 0.1f;
    const float Rubber = 0.4f;

    /// <summary>Lies below the window, a rectangle with a mask; both may be larger or smaller.</summary>
    public UiRect? content;
    public bool horizontal;
    public bool vertical = true;
    public Scrollbar? horizontalBar;
    public Scrollbar? verticalBar;

    /// <summary>Canvas units a notch of the wheel.</summary>
    public float wheelStep = 60;

    Vector2 speed;
    bool isHeld, movesBars;

    /// <summary>(0, 1) shows the top left end.</summary>
    public Vector2 Position
    {
        get
        {
            // Both axes run from high to low. With a window 100 high and a content of 300 the
            // limits are -200 and 0, and a corner at -200 puts the tops level and gives 1.
            var (low, high) = Limits();
            return new(
                high.X > low.X ? Maths.InverseLerp(high.X, low.X, Corner.X) : 0,
                high.Y > low.Y ? Maths.InverseLerp(high.Y, low.Y, Corner.Y) : 1);
        }
        set
        {
            var (low, high) = Limits();
            Corner = new(Maths.Lerp(high.X, low.X, value.X), Maths.Lerp(high.Y, low.Y, value.Y));
            speed = Vector2.Zero;
        }
    }

    UiRect Window => content!.Object.Parent!.Find<UiRect>()!;

    /// <summary>The content's lower left corner in the window.</summary>
    Vector2 Corner
    {
        get
        {
            var position = content!.Transform.LocalPosition;
            return new Vector2(position.X, position.Y) + content.Area.Min - Window.Area.Min;
        }
        set
        {
            // Shifts by the difference, so the content's anchors and pivot need not be known here.
            if (Vector2.Distance(value, Corner) > 0.01f)
                content!.anchoredPosition += value - Corner;
        }
    }

    public void OnPointerDown(PointerEvent pointer) => speed = Vector2.Zero;

    public void OnDragBegin(PointerEvent pointer) => isHeld = true;

    public void OnDrag(PointerEvent pointer)
    {
        if (!content.Exists())
            return;
        // World scale turns the pointer's movement into the content's units; the lower bound
        // avoids division by zero.
        var way = Wanted(pointer.Movement / Math.Max(0.0001f, Transform.WorldScale.X));
        // Averages with the earlier speed, so that one uneven frame does not decide the glide.
        speed = Vector2.Lerp(speed, way / Time.RealDelta, 0.5f);
        // Taken before the move and for each axis alone: an axis already beyond its end follows at
        // 0.4 of the finger's movement.
        var beyond = Corner - Nearest(Corner);
        Corner += new Vector2(beyond.X == 0 ? way.X : way.X * Rubber, beyond.Y == 0 ? way.Y : way.Y * Rubber);
    }

    public void OnDragEnd(PointerEvent pointer) => isHeld = false;

    public void OnPointerScroll(PointerEvent pointer)
    {
        if (!content.Exists())
            return;
        speed = Vector2.Zero;
        // The wheel moves one axis, the vertical one if allowed, and stops at the ends without
        // rubber.
        Corner = Nearest(Corner - Wanted(vertical ? new(0, pointer.Scroll) : new(-pointer.Scroll, 0)) * wheelStep);
    }

    protected override void OnCreated()
    {
        if (verticalBar.Exists())
            verticalBar.ValueChanged.Add(value => FollowBar(Position with { Y = value }));
        if (horizontalBar.Exists())
            horizontalBar.ValueChanged.Add(value => FollowBar(Position with { X = value }));
    }

    protected override void OnDisabled()
    {
        // A drag cut off here must not leave the content held, or it would no longer glide or
        // return.
        isHeld = false;
        speed = Vector2.Zero;
    }

    protected override void OnLateFrame()
    {
        if (!content.Exists())
            return;
        if (!isHeld)
            Glide();
        MoveBars();
    }

    void Glide()
    {
        var goal = Nearest(Corner);
        if (goal == Corner)
        {
            // Below one unit a second the glide counts as finished.
            if (speed.LengthSquared() < 1)
                return;
            Corner += speed * Time.RealDelta;
            speed *= MathF.Exp(-GlideLossPerSecond * Time.RealDelta);
            return;
        }
        speed = Vector2.Zero;
        // Covers about 63 percent of the remaining way every 0.1 seconds at any frame rate; the
        // last half unit is jumped, as the curve alone never arrives.
        var next = Vector2.Lerp(Corner, goal, 1 - MathF.Exp(-Time.RealDelta / ReturnSeconds));
        Corner = Vector2.Distance(next, goal) < 0.5f ? goal : next;
    }

    void FollowBar(Vector2 position)
    {
        if (!movesBars && content.Exists())
            Position = position;
    }

    void MoveBars()
    {
        // Setting a bar's value calls FollowBar at once, which would set Position and so end the
        // glide.
        movesBars = true;
        var shown = Window.Size / Vector2.Max(content!.Size, Vector2.One);
        if (verticalBar.Exists())
            (verticalBar.size, verticalBar.value) = (shown.Y, Position.Y);
        if (horizontalBar.Exists())
            (horizontalBar.size, horizontalBar.value) = (shown.X, Position.X);
        movesBars = false;
    }

    Vector2 Wanted(Vector2 way) => new(horizontal ? way.X : 0, vertical ? way.Y : 0);

    Vector2 Nearest(Vector2 corner)
    {
        var (low, high) = Limits();
        return new(horizontal ? Math.Clamp(corner.X, low.X, high.X) : corner.X,
            vertical ? Math.Clamp(corner.Y, low.Y, high.Y) : corner.Y);
    }

    /// <summary>Of the corner. A content smaller than the window stays at its top left end.</summary>
    (Vector2 Low, Vector2 High) Limits()
    {
        // Negative where the content is larger. With 60 units to spare, both vertical limits are
        // 60 and both horizontal ones 0, which pins it top left.
        var room = Window.Size - content!.Size;
        return (new(Math.Min(0, room.X), room.Y), new(0, Math.Max(0, room.Y)));
    }
}
