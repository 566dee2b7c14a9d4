using Content.City.Plan;
using Content.City.Props.Grounds;

namespace Content.City.Ground;

/// <summary>The hollow in the park that the pond fills, deep enough to wade in.</summary>
static class PondBed
{
    /// <summary>Under the banks, in metres. Engines stay dry in it.</summary>
    public const float Depth = 0.4f;

    const int Sides = 40;

    /// <summary>Share of the way from the middle to the bank that is as deep as it gets.</summary>
    const float Flat = 0.8f;

    /// <summary>What the ground of the city leaves free for it.</summary>
    public static Area Hole =>
        Area.Around(Middle(Array.Find(CityLayout.Blocks, block => block.District == District.Park)!), 29, 23);

    /// <summary>A point of the bank, part of the way around the pond's middle.</summary>
    public static Vector2 Shore(float part)
    {
        var (angle, radius) = (part * MathF.Tau,
            20 + 3 * MathF.Sin(part * MathF.Tau * 2 + 1) + 1.6f * MathF.Sin(part * MathF.Tau * 3));
        return new(MathF.Sin(angle) * radius * 1.15f, MathF.Cos(angle) * radius * 0.9f);
    }

    public static Vector3 Middle(Block park) =>
        park.Ground.Center with { Y = BlockSlab.Height } + new Vector3(ParkGround.pond.X, 0, ParkGround.pond.Y);

    /// <summary>The ground of the park between its kerb and the pond, and the bed of the pond.</summary>
    public static Mesh Build(Block park, Vector3[] kerb)
    {
        var middle = Middle(park);
        var bank = Enumerable.Range(0, Sides).Select(side => Shore((float)side / Sides))
            .Select(at => middle + new Vector3(at.X, 0, at.Y)).ToArray();
        // Seen from the middle, each corner of either outline has its counterpart on the other.
        var ways = bank.Concat(kerb).Select(corner => corner - middle).OrderBy(way => MathF.Atan2(way.X, way.Z)).ToArray();
        var builder = new MeshBuilder();
        for (var i = 0; i < ways.Length; i++)
        {
            var (way, next) = (ways[i], ways[(i + 1) % ways.Length]);
            var (near, nearNext) = (Meet(bank, middle, way), Meet(bank, middle, next));
            builder.Quad(near, Meet(kerb, middle, way), Meet(kerb, middle, next), nearNext);
            builder.Quad(Deep(near), near, nearNext, Deep(nearNext));
            builder.Triangle(middle - Vector3.UnitY * Depth, Deep(near), Deep(nearNext));
        }
        return builder.Build("Park");

        Vector3 Deep(Vector3 bank) => Vector3.Lerp(middle, bank, Flat) - Vector3.UnitY * Depth;
    }

    /// <summary>Where somebody who leaves the middle that way crosses the outline.</summary>
    static Vector3 Meet(Vector3[] outline, Vector3 middle, Vector3 way)
    {
        for (var i = 0; i < outline.Length; i++)
        {
            var (from, along) = (outline[i] - middle, outline[(i + 1) % outline.Length] - outline[i]);
            var across = Cross(way, along);
            if (MathF.Abs(across) < 1e-6f)
                continue;
            var (distance, part) = (Cross(from, along) / across, Cross(from, way) / across);
            if (distance > 0 && part is >= -1e-4f and <= 1.0001f)
                return middle + way * distance;
        }
        return middle + way;
    }

    static float Cross(Vector3 a, Vector3 b) => a.X * b.Z - a.Z * b.X;
}
