namespace App.GUI;

/// <summary>A bar whose filled part tells how much there is. It eases to a new value, and its colour may tell the same.</summary>
public sealed class ProgressBar : Component
{
    const float SecondsToEase = 0.25f;

    /// <summary>The filled part, as wide as it is when full.</summary>
    public UiRect innerBar = null!;
    public bool changeColor;

    /// <summary>From empty to full.</summary>
    public Color[] colors = [Color.Red, new(1, 1, 0), Color.Green];

    bool initialized;
    Vector2 innerSize;
    Image? innerImage;
    float shown, goal, speed;

    /// <summary>0 to 1.</summary>
    public void SetProgress(float progress)
    {
        goal = float.IsNaN(progress) ? 0 : Math.Clamp(progress, 0, 1);
        speed = MathF.Abs(goal - shown) / SecondsToEase;
        if (initialized && IsActiveAndEnabled)
            return;
        Initialize();
        Show(goal);
    }

    protected override void OnFrame()
    {
        if (shown != goal)
            Show(Maths.MoveTowards(shown, goal, speed * Time.RealDelta));
    }

    protected override void OnDisabled() => Show(goal);

    void Initialize()
    {
        if (initialized)
            return;
        initialized = true;
        innerSize = innerBar.Size;
        innerImage = innerBar.Find<Image>();
    }

    void Show(float progress)
    {
        shown = progress;
        if (!initialized)
            return;
        innerBar.Size = innerSize with { X = innerSize.X * progress };
        if (changeColor && innerImage.Exists())
            innerImage.color = ColorAt(progress) with { A = innerImage.color.A };
    }

    internal Color ColorAt(float progress)
    {
        var place = progress * (colors.Length - 1);
        var step = (int)place;
        return step + 1 < colors.Length ? Color.Lerp(colors[step], colors[step + 1], place - step) : colors[^1];
    }
}
