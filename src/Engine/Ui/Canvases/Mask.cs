namespace Engine.Ui;

/// <summary>Cuts everything below the object to its rectangle, and fingers reach it only there.</summary>
public sealed class Mask : UiPart
{
    const int StepsPerCorner = 8;

    /// <summary>Of the corners; half the width makes a circle.</summary>
    [Authored] public float radius { get; set => Set(ref field, value); }

    internal void Push(CanvasMesh mesh)
    {
        var area = Rect.Area;
        var round = Math.Min(radius, Math.Min(area.Size.X, area.Size.Y) / 2);
        Span<Vector2> corners = stackalloc Vector2[round > 0 ? 4 * (StepsPerCorner + 1) : 4];
        for (var i = 0; i < corners.Length; i++)
            corners[i] = mesh.ToPixels(round > 0 ? Rounded(area, round, i) : area.At(i is 1 or 2 ? 1 : 0, i / 2));
        mesh.Clip(corners);
    }

    /// <summary>Anticlockwise from the right end of the lower edge.</summary>
    static Vector2 Rounded(in UiArea area, float round, int step)
    {
        var corner = step / (StepsPerCorner + 1);
        var (sin, cos) = MathF.SinCos((corner - 1 + (float)(step % (StepsPerCorner + 1)) / StepsPerCorner) * MathF.PI / 2);
        var center = area.Grown(-round).At(corner is 0 or 1 ? 1 : 0, corner is 1 or 2 ? 1 : 0);
        return center + new Vector2(cos, sin) * round;
    }
}
