using Content.City.Plan;

namespace Content.City.Ground;

/// <summary>
/// Land behind the border, so that those who look over the hills see no end of the world. Only aircraft get there, and crash on it.
/// </summary>
static class Horizon
{
    /// <summary>Coarse, as it is far away. Metres.</summary>
    const float Step = 70, Reach = 1500, Square = 1200;

    /// <summary>How far the coast reaches out into the sea on both sides of the bay, and on what length it does so.</summary>
    const float Headland = 260, Bend = 700;

    /// <summary>It dives under the rim of the nearer land, so that no gap shows between the two.</summary>
    const float Lower = 3, Dive = 0.8f;

    const float Mountains = 150, MountainsRise = 900;

    public static SceneObject Build()
    {
        var (near, land) = (Outskirts.Land, new Patchwork("Horizon", Square));
        for (var x = near.West - Reach; x < near.East + Reach; x += Step)
            for (var z = near.South - Headland; z < near.North + Reach; z += Step)
            {
                if (near.Shrunk(Step).Contains(new(x, 0, z)) && near.Shrunk(Step).Contains(new(x + Step, 0, z + Step)))
                    continue;
                var (a, b, c, d) = (At(x, z), At(x, z + Step), At(x + Step, z + Step), At(x + Step, z));
                if (MathF.Max(MathF.Max(a.Y, b.Y), MathF.Max(c.Y, d.Y)) < CityPlan.SeaLevel)
                    continue;
                var builder = land.At(x, z);
                builder.Color = ColorAt((a + b + c) / 3);
                builder.Triangle(a, b, c);
                builder.Color = ColorAt((a + c + d) / 3);
                builder.Triangle(a, c, d);
            }
        return new("Horizon")
        {
            Components = { new NavigationArea { isLeftOut = true } },
            Children =
            {
                land.Meshes.Select(mesh => new SceneObject("Land")
                {
                    Layer = Layers.Ground,
                    Components =
                    {
                        new MeshRenderer { mesh = mesh, isStatic = true, castsShadow = false }, new MeshCollider { mesh = mesh },
                    },
                }),
            },
        };
    }

    static Vector3 At(float x, float z)
    {
        (x, z) = (x + 18 * MathF.Sin(x * 1.7f + z * 2.3f), z + 18 * MathF.Sin(x * 2.9f - z * 1.3f));
        var (land, inland) = (Outskirts.Land, Inland(x, z));
        var inside = MathF.Min(MathF.Min(x - land.West, land.East - x), MathF.Min(z - land.South, land.North - z));
        var range = Maths.SmoothStep(-inside / MountainsRise) * Maths.SmoothStep((inland - 300) / 300);
        var peaks = 0.55f + 0.45f * MathF.Sin(x * 0.0061f + 2) * MathF.Cos(z * 0.0053f);
        return new(x, Outskirts.HeightAt(x, inland) + Mountains * range * peaks - Lower - Dive * MathF.Max(0, inside + Step / 4),
            z);
    }

    static Color ColorAt(Vector3 point) => Color.Lerp(
        Outskirts.ColorAt(new(point.X, Math.Clamp(point.Y, 0, 60), Inland(point.X, point.Z))), Palette.Stone,
        Math.Clamp((point.Y - 110) / 100, 0, 0.7f));

    /// <summary>Where the same land would lie if the coast were straight.</summary>
    static float Inland(float x, float z)
    {
        var aside = MathF.Max(Outskirts.Land.West - x, x - Outskirts.Land.East);
        return z + Headland * Maths.SmoothStep(aside / Bend);
    }
}
