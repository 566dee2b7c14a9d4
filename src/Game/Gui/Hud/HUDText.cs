namespace App.GUI.HUD;

/// <summary>
/// Short words that pop up, rise and fade: money, experience, things found. A new row comes in below and pushes the older ones
/// up. Goes on while the world stands still.
/// </summary>
public sealed class HUDText : Component
{
    const int MaxRowCount = 10;
    const string PureGreen = "#00ff00ff", PureRed = "#ff0000ff";

    static readonly Color gain = UiStyle.Good.Lighter(0.35f);
    static readonly string good = Written(gain), bad = Written(UiStyle.Danger.Lighter(0.25f));

    /// <summary>What all rows look like.</summary>
    public Label text = null!;

    // By the seconds since a row came in; the height is in canvas units.
    public Curve scaleCurve = new() { { 0, 0 }, { 0.25f, 1 } };
    public Curve alphaCurve = new() { { 1, 1 }, { 3, 0 } };
    public Curve offsetCurve = new() { { 0, 0 }, { 3, 80 } };

    readonly HUDRow[] rows = new HUDRow[MaxRowCount];
    readonly Stack<Label> freeTexts = new(MaxRowCount);
    float dieDelay;
    Color initialTextColor = Color.White;

    public void AddRow(string text) => AddRow(text, initialTextColor);

    /// <summary>Pure green and red, in which gains and losses are told, would outshine all; the look has its own.</summary>
    public void AddRow(string text, Color color)
    {
        text = text.Replace(PureGreen, good).Replace(PureRed, bad);
        color = color == Color.Green ? gain : color;
        if (rows[^1].Text.OrNull() is { } oldest)
            PutAway(oldest);
        Array.Copy(rows, 0, rows, 1, rows.Length - 1);
        var label = freeTexts.Pop();
        rows[0] = new(label, Time.RealNow, color);
        label.Transform.LocalScale = new(0, 0, 1);
        label.text = text;
        label.Object.Active = true;
    }

    protected override void OnCreated()
    {
        initialTextColor = text.color;
        for (var i = 1; i < MaxRowCount; i++)
            PutAway(text.Instantiate(Object));
        PutAway(text);
        dieDelay = Math.Max(scaleCurve.End, Math.Max(alphaCurve.End, offsetCurve.End));
    }

    protected override void OnFrame()
    {
        // The upper edge of the rows so far; who would stand lower is lifted onto it.
        var top = 0f;
        for (var i = 0; i < rows.Length && rows[i].Text.OrNull() is { } label; i++)
            if (Time.RealNow - rows[i].StartTime >= dieDelay)
            {
                PutAway(label);
                rows[i] = default;
            }
            else
                top = Place(rows[i], label, top);
    }

    static string Written(Color color) => $"#{Convert.ToHexStringLower(BitConverter.GetBytes(color.Packed))}";

    float Place(in HUDRow row, Label label, float top)
    {
        var elapsed = Time.RealNow - row.StartTime;
        var scale = scaleCurve.At(elapsed);
        label.Transform.LocalScale = new(scale, scale, 1);
        label.color = row.Color with { A = alphaCurve.At(elapsed) };
        var half = scale * text.Rect.Size.Y / 2;
        var height = offsetCurve.At(elapsed);
        if (top > 0 && height - half < top)
            height = top + half;
        label.Rect.anchoredPosition = new(0, height);
        return height + half;
    }

    void PutAway(Label label)
    {
        label.Object.Active = false;
        freeTexts.Push(label);
    }
}
