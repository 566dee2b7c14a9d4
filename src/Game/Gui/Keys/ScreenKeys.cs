namespace App.GUI;

/// <summary>
/// Lets arrows, Enter and the blank walk over everything that can be pressed below it. The mouse chooses by pointing, so that there
/// is always one chosen thing.
/// </summary>
public sealed class ScreenKeys : Component
{
    const float SecondsToRepeat = 0.35f, SecondsBetweenRepeats = 0.09f;

    /// <summary>Of a slider, with each press.</summary>
    const float SliderStep = 0.05f;

    /// <summary>
    /// A screen comes up while the mouse still looks around, and a hand that leaves it nudges it: it points only after such a rest and
    /// so many pixels.
    /// </summary>
    const float SecondsOfRest = 0.2f, Nudge = 8;

    /// <summary>By how much a way to the side counts more than one ahead.</summary>
    const float AsideWeight = 2.5f;

    static readonly (Key Key, Vector2 Way)[] arrows =
        [(Key.Up, new(0, 1)), (Key.Down, new(0, -1)), (Key.Left, new(-1, 0)), (Key.Right, new(1, 0))];

    /// <summary>Chosen when the screen comes up.</summary>
    public Control? first;

    /// <summary>Chosen when something has been typed and Enter pressed; without one the screen begins anew.</summary>
    public Control? afterTyping;

    /// <summary>Off where choosing does something: what the mouse passes stays as it is.</summary>
    public bool followsMouse = true;

    /// <summary>The last one to come up has the keys.</summary>
    static readonly Kept<List<ScreenKeys>> shown = new(static () => []);

    readonly List<Control> controls = [];
    float nextRepeat, rest;
    Vector2? restedAt;
    int shownIn;
    bool wasTyping, isPointing;

    protected override void OnEnabled()
    {
        (shownIn, wasTyping, isPointing, rest, restedAt) = (Time.FrameCount, false, false, 0, null);
        // An arrow that is already held steers somebody.
        nextRepeat = float.MaxValue;
        shown.Value.Add(this);
    }

    protected override void OnDisabled() => shown.Value.Remove(this);

    protected override void OnFrame()
    {
        if (Time.FrameCount == shownIn || shown.Value[^1] != this)
            return;
        if (!Chosen().Exists())
        {
            var start = wasTyping && afterTyping.Exists() ? afterTyping : First();
            Selection.Select(start.OrNull()?.Object);
            if (start.Exists())
                Reveal(start);
        }
        if (followsMouse && !Input.CursorCaptured && IsPointing())
            ChooseUnderMouse();
        if (Chosen().OrNull() is not { } chosen)
            return;
        wasTyping = chosen is InputField;
        foreach (var (key, way) in arrows)
            if (!(wasTyping && way.X != 0) && IsStruck(key))
                Go(chosen, way);
        if (wasTyping)
            return;
        if (Input.Pressed(Key.Enter) || Input.Pressed(Key.KeypadEnter) || Input.Pressed(Key.Space))
            Clicks.Click(chosen.Object);
    }

    Control? First()
    {
        if (first.Exists() && first.Object.ActiveInHierarchy)
            return first;
        controls.Clear();
        FindAllBelow(controls);
        return controls.Find(static control => control.Enabled && control.IsInteractable);
    }

    Control? Chosen() =>
        Selection.Current.OrNull() is { } current && current.IsBelow(Object) ? current.Find<Control>() : null;

    bool IsPointing()
    {
        if (Input.MouseMovement == Vector2.Zero)
        {
            rest += Time.RealDelta;
            if (rest > SecondsOfRest)
                restedAt = Input.MousePosition;
            return false;
        }
        rest = 0;
        return isPointing |= restedAt is { } from && Vector2.Distance(from, Input.MousePosition) > Nudge;
    }

    void ChooseUnderMouse()
    {
        var control = CanvasWorld.Hit(Input.MousePosition).OrNull()?.FindAbove<Control>();
        if (control.Exists() && control is not Scrollbar && control.Object.IsBelow(Object))
            Selection.Select(control.Object);
    }

    /// <summary>A key that stays down goes on after a moment.</summary>
    bool IsStruck(Key key)
    {
        if (Input.Pressed(key))
        {
            nextRepeat = Time.RealNow + SecondsToRepeat;
            return true;
        }
        if (!Input.Held(key) || Time.RealNow < nextRepeat)
            return false;
        nextRepeat = Time.RealNow + SecondsBetweenRepeats;
        return true;
    }

    void Go(Control from, Vector2 way)
    {
        if (from is Slider slider && way.X != 0)
            slider.Part += way.X * SliderStep;
        else if (Next(from, way).OrNull() is { } next)
        {
            Selection.Select(next.Object);
            Reveal(next);
        }
    }

    /// <summary>The nearest in that direction; what lies aside counts as farther.</summary>
    Control? Next(Control from, Vector2 way)
    {
        controls.Clear();
        FindAllBelow(controls);
        var (best, least) = ((Control?)null, float.MaxValue);
        foreach (var control in controls)
        {
            var apart = Middle(control) - Middle(from);
            var ahead = Vector2.Dot(apart, way);
            var cost = ahead + AsideWeight * MathF.Abs(apart.X * way.Y - apart.Y * way.X);
            if (control != from && control is not Scrollbar && control.Enabled && control.IsInteractable && ahead > 1 && cost < least)
                (best, least) = (control, cost);
        }
        return best;
    }

    static Vector2 Middle(Control control)
    {
        var middle = control.Transform.TransformPoint(new(control.Rect.Area.Center, 0));
        return new(middle.X, middle.Y);
    }

    /// <summary>Rolls a list until it shows the chosen row.</summary>
    static void Reveal(Control control)
    {
        if (control.FindAbove<ScrollView>().OrNull() is not { } list || !list.content.Exists())
            return;
        var window = list.content.Object.Parent!.Find<UiRect>()!;
        var hidden = list.content.Size.Y - window.Size.Y;
        if (hidden <= 0 || window.Contains(control.Transform.TransformPoint(new(control.Rect.Area.Center, 0))))
            return;
        var row = list.content.Transform.InverseTransformPoint(control.Transform.TransformPoint(new(control.Rect.Area.Center, 0)));
        var fromTop = list.content.Area.Max.Y - row.Y - window.Size.Y / 2;
        list.Position = new(0, 1 - Math.Clamp(fromTop / hidden, 0, 1));
    }
}
