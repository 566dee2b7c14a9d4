/*
 * Builds the heap of presents as one mesh, so that 13 parcels cost a single object. Sizes, colours
 * and turns follow from the parcel's number, without chance, so the heap looks the same each time.
 * The colours must not be empty, as they are picked by remainder.
 */
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Festivals;

/// <summary>Parcels with ribbons.</summary>
static class Presents
{
    /// <summary>In heaps around the foot of the tree, open where one walks up to it.</summary>
    public static SceneObject Around(float radius, Color[] colors)
    {
        const int Count = 13;
        var builder = new MeshBuilder();
        for (var i = 0; i < Count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Count);
            var away = radius + i % 3 * 0.35f;
            // The different remainders keep neighbours unlike: parcel 1 measures 0.74 by 0.9 by
            // 0.78, parcel 2 0.88 by 0.72 by 0.96.
            var size = new Vector3(0.6f + i % 4 * 0.14f, 0.45f + i * 5 % 7 * 0.09f, 0.6f + i % 3 * 0.18f);
            builder.Add(Parcel(size, colors[i % colors.Length], colors[(i + 1) % colors.Length].Lighter(0.35f)),
                Matrix4x4.CreateRotationY(i * 1.7f) * Matrix4x4.CreateTranslation(sin * away, 0, cos * away));
        }
        return Scenery("Presents", builder.Build("Presents"));
    }

    /// <summary>
    /// The ribbons stand out a little beyond the paper, since faces in the same plane would
    /// flicker.
    /// </summary>
    public static Mesh Parcel(Vector3 size, Color paper, Color ribbon) => Shapes.Combine(
        Box(paper, size.X, size.Y, size.Z), Box(ribbon, 0.1f, size.Y + 0.012f, size.Z + 0.024f),
        Box(ribbon, size.X + 0.024f, size.Y + 0.012f, 0.1f),
        Loop(30).Moved(0, size.Y, 0).Tinted(ribbon), Loop(-30).Moved(0, size.Y, 0).Tinted(ribbon));

    static Mesh Loop(float roll) => Shapes.Pipe(0.13f, 0.08f, 0.07f, 8).Turned(pitch: 90).Standing().Turned(roll: roll);
}
