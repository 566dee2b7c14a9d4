namespace Engine.Ui;

/// <summary>
/// One shape of an icon on a field of 24 by 24, y down, written like the path of a vector drawing ("M4 4 L20 20"). Without a
/// colour it is white and takes the image's.
/// </summary>
/// <param name="Line">Width of the stroke; around a filled shape it rounds the corners and adds half of itself.</param>
/// <param name="Cuts">Takes away from what was drawn before: a hole or a gap.</param>
public readonly record struct IconLayer(string Path, float Line, bool Fills, Color? Color = null, bool Cuts = false)
{
    public static IconLayer Fill(string path, Color? color = null, float round = 1) => new(path, round, true, color);

    public static IconLayer Stroke(string path, float line = 3, Color? color = null) => new(path, line, false, color);

    public static IconLayer Dot(float x, float y, float radius, Color? color = null) => new(Circle(x, y, radius), 0, true, color);

    public static IconLayer Ring(float x, float y, float radius, float line = 3) => new(Circle(x, y, radius), line, false);

    public IconLayer AsCut() => this with { Cuts = true };

    static string Circle(float x, float y, float radius) =>
        FormattableString.Invariant(
            $"M{x - radius} {y} a{radius} {radius} 0 1 0 {radius * 2} 0 a{radius} {radius} 0 1 0 {-radius * 2} 0 Z");
}
