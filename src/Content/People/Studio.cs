/*
 * Sets up a scene from three factories: a sun, a floor and a main camera.
 */
namespace Content.People;

/// <summary>A bright empty place in which people and their movements are looked at.</summary>
static class Studio
{
    /// <summary>
    /// The floor's collider is 1 thick and centred at -0.5, so its top lies at height 0 and the
    /// camera stands 1.6 above it.
    /// </summary>
    [Scene("Studio")]
    public static IReadOnlyList<Func<SceneObject>> Scene() =>
    [
        () => new("Sun") { Transform = { LocalEulerAngles = new(45, 25, 0) }, Components = { new Light { isSun = true } } },
        () => new("Floor")
        {
            Components =
            {
                new MeshRenderer { mesh = Shapes.Plane(60, 60), material = Palette.Concrete },
                new BoxCollider { center = new(0, -0.5f, 0), size = new(60, 1, 60) },
            },
        },
        () => new("Eye") { Tag = Tags.MainCamera, Transform = { LocalPosition = new(0, 1.6f, -6) },
            Components = { new Camera { fieldOfView = 30 } } },
    ];
}
