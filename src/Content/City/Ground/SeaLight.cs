using App.Scenery;
using Content.City.Plan;

namespace Content.City.Ground;

/// <summary>The net of light that waves throw on the ground below them.</summary>
static class SeaLight
{
    /// <summary>Metres that one picture of it covers, and of water in which it gains its strength.</summary>
    const float Width = 10, Depth = 2.5f, Strength = 0.7f;

    static readonly Material light = new()
    {
        Name = "Light on the seabed", texture = SeaPicture.Light, blend = BlendMode.Transparent, decal = true,
    };

    public static IEnumerable<SceneObject> Build() =>
        Outskirts.Hills.Select(Lit).Where(static bed => bed.TriangleCount > 0).Select(static bed => new SceneObject("Light on the seabed")
        {
            Layer = Layers.Water,
            Components =
            {
                new MeshRenderer { mesh = bed, material = light, castsShadow = false },
                new DriftingPicture { perSecond = new(0.017f, -0.011f) },
            },
        });

    /// <summary>Its faces once more, as far as they lie under water.</summary>
    static Mesh Lit(Mesh hills)
    {
        var bed = new MeshBuilder();
        foreach (var face in hills.Indices.Chunk(3))
            if (face.Any(corner => hills.Positions[corner].Y < CityPlan.SeaLevel && hills.Normals[corner].Y > 0))
            {
                foreach (var corner in face)
                    Corner(hills.Positions[corner]);
                bed.Face(bed.VertexCount - 3, bed.VertexCount - 2, bed.VertexCount - 1);
            }
        return bed.Build("Light on the seabed");

        void Corner(Vector3 place)
        {
            var depth = Math.Clamp((CityPlan.SeaLevel - place.Y) / Depth, 0, 1);
            bed.Color = Color.White with { A = Strength * depth };
            bed.Vertex(place, Vector3.UnitY, new Vector2(place.X, place.Z) / Width);
        }
    }
}
