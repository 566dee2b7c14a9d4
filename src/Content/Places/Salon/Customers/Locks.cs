using Content.People;

namespace Content.Places.Salon.Customers;

/// <summary>What hair is made of, in the space of the head. White takes the colour of whoever wears it.</summary>
static class Locks
{
    /// <summary>Of the round part of the skull.</summary>
    public static readonly Vector3 Middle = new(0, 0.13f, -0.012f);

    /// <summary>From there to its surface, in metres.</summary>
    static readonly Vector3 skull = new(0.093f, 0.112f, 0.107f);

    /// <summary>Around the ears, with a free neck.</summary>
    static readonly Curve shortLine = new()
    {
        { 0, 0.18f }, { 0.2f, 0.176f }, { 0.3f, 0.15f }, { 0.42f, 0.088f }, { 0.55f, 0.115f }, { 0.7f, 0.045f }, { 1, 0.025f },
    };

    /// <summary>Smooth hair that lies on the head.</summary>
    public static Mesh Cap(float thickness = 0.012f, Color? color = null) =>
        new Scalp(shortLine, new() { { 0, thickness } }) { Top = thickness }.Shell(color ?? Color.White);

    /// <summary>Smooth hair that hangs down to a height: 0 is the chin, -0.15 the shoulders.</summary>
    /// <param name="fringe">Where it ends above the eyes.</param>
    public static Mesh Hanging(float length, float thickness = 0.022f, float fringe = 0.176f) => new Scalp(
        new() { { 0, fringe }, { 0.2f, MathF.Min(fringe, 0.162f) }, { 0.36f, 0.075f }, { 0.48f, length + 0.02f }, { 1, length } },
        new() { { 0, thickness * 0.6f }, { 0.5f, thickness }, { 1, thickness * 1.2f } }) { Top = 0.02f }.Shell(Color.White);

    /// <summary>A cloud of curls, evenly over the head; the face stays free.</summary>
    /// <param name="lowest">-1 is under the chin, 1 the crown.</param>
    /// <param name="lift">How far they stand off, in metres.</param>
    public static Mesh Puffs(int count, float lowest, float lift, float size, params ReadOnlySpan<Color> colors)
    {
        var builder = new MeshBuilder();
        for (var i = 0; i < count; i++)
        {
            var up = 1 - (i + 0.5f) / count * (1 - lowest);
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var way = new Vector3(cos * MathF.Sqrt(1 - up * up), up, sin * MathF.Sqrt(1 - up * up));
            if (way.Z < 0.28f || up > 0.52f)
                builder.Add(Puff(Middle + way * (skull + new Vector3(lift)), size, i, colors[i % colors.Length]));
        }
        return builder.Build("Puffs");
    }

    public static Mesh Puff(Vector3 at, float size, int number, Color color) => Shapes.Sphere(size, 6).Turned(yaw: number * 40,
        pitch: number * 25).Faceted().Moved(at.X, at.Y, at.Z).Tinted(number % 3 == 0 ? color.Darker(0.1f) : color);

    /// <summary>A lock that winds its way from one point to another.</summary>
    /// <param name="width">Of its curls, in metres; 0 for a smooth one.</param>
    /// <param name="sag">How far its middle hangs out, in metres.</param>
    public static Mesh Lock(Vector3 from, Vector3 to, float thickness, float width, Color begin, Color end, Vector3 sag = default)
    {
        var builder = new MeshBuilder();
        var count = (int)((Vector3.Distance(from, to) + sag.Length()) / thickness * 1.7f) + 2;
        for (var i = 0; i < count; i++)
        {
            var part = i / (count - 1f);
            var (sin, cos) = MathF.SinCos(i * 1.1f);
            var at = Vector3.Lerp(from, to, part) + sag * (4 * part * (1 - part)) + new Vector3(sin, 0, cos) * width;
            builder.Color = Color.Lerp(begin, end, part);
            builder.Add(Shapes.Sphere(thickness * (1 - part * part * 0.4f), 6), Matrix4x4.CreateTranslation(at));
        }
        return builder.Build("Lock");
    }

    /// <summary>Ringlets from one temple around the back of the head to the other.</summary>
    /// <param name="length">The height of their ends: 0 is the chin, -0.15 the shoulders.</param>
    public static Mesh Ringlets(int count, float length, float thickness, float width, Color begin, Color end, float flare = 0.015f)
    {
        var locks = new Mesh[count];
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos((i / (count - 1f) * 1.24f - 0.12f) * MathF.PI);
            var way = new Vector3(cos, 0, -sin);
            locks[i] = Lock(new Vector3(0, 0.11f, -0.012f) + way * 0.1f, new Vector3(0, length, -0.01f) + way * (0.115f + flare),
                thickness, width, begin, end);
        }
        return Shapes.Combine(locks);
    }

    public static Mesh BothSides(Mesh right) => Faces.BothSides(right);
}
