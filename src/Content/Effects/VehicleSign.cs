/*
 * Builds a bobbing arrow, the mesh of the way markers at 0.36 of its size, under a parent that
 * stays inactive until other code shows it.
 */
namespace Content.Effects;

/// <summary>A little arrow over the vehicle that the hero would take.</summary>
static class VehicleSign
{
    /// <summary>
    /// One material serves all the signs that Build makes.
    /// </summary>
    static readonly Material white = new() { Name = "Vehicle sign", color = Palette.Chalk, glow = 0.6f };

    public static SceneObject Build() => new("Vehicle sign")
    {
        Active = false,
        Children =
        {
            new SceneObject("Arrow")
            {
                Components =
                {
                    new MeshRenderer { mesh = WayMarkers.Arrow.Scaled(0.36f), material = white, castsShadow = false },
                    new Bobbing { height = 0.06f },
                },
            },
        },
    };
}
