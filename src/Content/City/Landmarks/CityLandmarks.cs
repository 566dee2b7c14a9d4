using Content.City.Ground;
using Content.City.Plan;
using static Content.Things.Placing;

namespace Content.City.Landmarks;

/// <summary>Seen from far away, each in another direction, so that one always knows where one is.</summary>
static class CityLandmarks
{
    public static SceneObject Build() => new("Landmarks")
    {
        Children =
        {
            Lighthouse.Build(),
            Shaped("Radio mast", RadioMast.Model).OnHill(520, 1172),
            SeaTunnel.Build(),
            WindTurbine.Build().OnHill(1160, 360, yaw: -70),
            WindTurbine.Build().OnHill(1172, 450, yaw: -80),
            WindTurbine.Build().OnHill(1165, 540, yaw: -75),
        },
    };

    static SceneObject OnHill(this SceneObject landmark, float x, float z, float yaw = 0) =>
        landmark.At(x, Outskirts.HeightAt(x, z) - 1, z, yaw);
}
