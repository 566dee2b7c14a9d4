namespace App.GUI.HUD;

/// <summary>A banner that rises for a while with a name on it; further names wait for their turn.</summary>
public sealed class HUDLevelUp : Component
{
    public Label textName = null!;

    /// <summary>Seconds a name.</summary>
    public float displayTime = 3;

    /// <summary>Pixels a second.</summary>
    public float animSpeed = 15;

    readonly Queue<string> queue = new(3);
    string? current;
    float timer;

    /// <summary>From its anchors, as the window may have another size by the next time.</summary>
    Vector2? orgPos;

    UiRect Rect => Find<UiRect>()!;

    public void Show(string? text)
    {
        orgPos ??= Rect.anchoredPosition;
        if (text is null)
            return;
        queue.Enqueue(text);
        Object.Active = true;
    }

    protected override void OnFrame()
    {
        if (current is null && queue.TryDequeue(out current))
        {
            textName.text = current;
            timer = displayTime;
            Rest();
        }
        timer -= Time.RealDelta;
        if (timer > 0)
        {
            Transform.Position += Vector3.UnitY * animSpeed * Time.RealDelta;
            return;
        }
        current = null;
        if (queue.Count > 0)
            return;
        Rest();
        Object.Active = false;
    }

    void Rest() => Rect.anchoredPosition = orgPos ?? Rect.anchoredPosition;
}
