using Content.Things;
using Content.Vehicles.Assembly;

namespace Content.City.Props.Grounds;

/// <summary>What the scrapyard has made of the city's own cars. All of it stands on height 0.</summary>
static class ScrapCars
{
    /// <summary>Metres by which a sheet may lie elsewhere than on the car that drives.</summary>
    const float Error = 0.035f;

    static readonly Mesh[] bodies = [Body("saloon"), Body("hatchback"), Body("pickup")];

    /// <summary>Sunk into the ground: their wheels are gone, and something heavy has stood on their roofs.</summary>
    public static Mesh Wreck(int kind, Color paint) => Body(kind, paint).Bent(point =>
    {
        const float Belt = 0.85f;
        var dent = 0.07f * MathF.Sin(point.Z * 3.1f + kind) + 0.05f * MathF.Sin(point.X * 5 + point.Z * 2);
        var height = point.Y < Belt ? point.Y : Belt + (point.Y - Belt) * (0.6f + 0.25f * MathF.Sin(point.Z * 1.7f + kind * 2));
        return new(point.X + dent * MathF.Sign(point.X), height + dent, point.Z);
    }).Faceted().Standing().Moved(0, -0.14f, 0);

    /// <summary>Half a metre high: outer sheets around whatever was inside.</summary>
    public static Mesh Pressed(int kind, Color paint) => Shapes.Combine(
        Body(kind, paint, isHollow: false).Bent(point =>
            new(point.X * (1.06f + 0.04f * MathF.Sin(point.Z * 4 + kind)), point.Y * 0.33f + 0.03f * MathF.Sin(point.Z * 5 + point.X * 3),
                point.Z * 0.92f)).Faceted().Standing(),
        Crafting.Box(Palette.Ink.Lighter(0.08f), 1.45f, 0.2f, 2.9f, 0, 0.04f));

    static Mesh Body(int kind, Color paint, bool isHollow = true)
    {
        var whole = bodies[kind % bodies.Length];
        // What will be painted comes first, and only that is white.
        var faces = isHollow ? whole.Indices : whole.Indices[..whole.Submeshes[0].Count];
        return new Mesh(whole.Positions, faces) { Normals = whole.Normals, Colors = whole.Colors }
            .Colored((point, own) => own == Color.White ? Rusty(paint, point) : own.Darker(0.15f));
    }

    static Mesh Body(string car) => Resources.Load<SceneObject>("Vehicles/" + car)!.Children
        .First(static child => child.Name == CarFromAfar.Name).Find<MeshRenderer>()!.mesh!.Thinned(Error);

    /// <summary>In large patches.</summary>
    static Color Rusty(Color paint, Vector3 point)
    {
        var rust = MathF.Sin(point.X * 3 + point.Z * 2.3f) * MathF.Cos(point.Z * 1.9f - point.Y * 4) + 0.3f - point.Y * 0.3f;
        return Color.Lerp(paint.Darker(0.12f), Palette.Brick.Darker(0.25f), Math.Clamp(rust * 1.6f, 0, 0.85f));
    }
}
