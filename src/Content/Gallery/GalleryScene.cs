using App.Showpieces;
using Content.Boot;

namespace Content.Gallery;

/// <summary>A round hall under the stars. On its stage one sees the game's effects from near, one after the other.</summary>
static class GalleryScene
{
    /// <summary>Metres above the floor: what the camera circles.</summary>
    const float Sight = 1.9f;

    [Scene(SceneNames.Showpieces)]
    static IReadOnlyList<Func<SceneObject>> Build() => [Services, Night.Build, Rotunda.Build, Show];

    static SceneObject Services() => new("Services")
    {
        Components =
        {
            new ConfigContainer { gameConfig = Editions.Shipped }, new SettingsContainer(), new SaveEntities(),
            new SmartPooler(), new Doorstep(),
            new SceneLoadManager { loadingScreen = Resources.Load<SceneObject>("Boot/LoadingScreen")!.Copy(), closeLoadingAfter = 0 },
        },
    };

    static SceneObject Show()
    {
        var (effects, middle) = (Exhibits.Build(), new SceneObject("Middle") { Transform = { LocalPosition = new(0, Sight, 0) } });
        foreach (var effect in effects)
            effect.Transform.LocalPosition += Vector3.UnitY * Rotunda.StageHeight;
        return new("Show") { Children = { middle, effects, Eye(middle.Transform), GalleryScreen.Build(effects) } };
    }

    static SceneObject Eye(Transform middle) => new("Eye")
    {
        Tag = Tags.MainCamera, Layer = Layers.IgnoreRaycast, Transform = { LocalEulerAngles = new(9, 25, 0) },
        Components =
        {
            new Camera { fieldOfView = 48, farClip = 900 }, new AudioListener(), new ImageEffects { bloom = 0.4f, vignette = 0.3f },
            // Told of by the hall when it comes in and goes out.
            new Body { isKinematic = true }, new SphereCollider { radius = 0.2f, isTrigger = true },
            new MysticOrbit
            {
                target = middle, distance = 7.4f, distanceMin = 3, distanceMax = 24, xSpeed = 1.6f, ySpeed = 8,
                yMinLimit = -6, yMaxLimit = 70,
                smoothTime = 4,
            },
        },
    };
}
