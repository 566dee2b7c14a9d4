using Content.Journeys;
using Content.Places.Salon.Work;

namespace Content.Places.Salon;

/// <summary>
/// The inside of "Curl Up". The mirrors hang on the far wall, the street lies behind the shop window at -z. What the
/// player does here is in <see cref="Business"/>.
/// </summary>
static class SalonScene
{
    [Scene(SceneNames.HairdressingSaloonScene, index: 3)]
    static IReadOnlyList<Func<SceneObject>> Salon() =>
    [
        Air, SalonRoom.Build, ShopFront.Build, SalonStreet.Build, Stations.Build, WashCorner.Build, DryerCorner.Build,
        WaitingCorner.Build, Reception.Build, HouseRules.Build, Decoration.Build, SalonPeople.Build, Arrivals.Build, Business.Build,
        .. Visit.OnFoot(SceneType.HairDressingMiniGame, door: new(0, 0, -5.6f), yaw: 0, farewell: 380018),
    ];

    /// <summary>
    /// Roof and walls throw no shadow, as shadows can be switched off. The sun is what lamps and windows give together; where it
    /// would fall through the window, the floor is brighter.
    /// </summary>
    static SceneObject Air()
    {
        var air = Daylight.Build(
            new Sky { clouds = 0.4f, ambient = 1.25f, shade = Palette.Chalk, ground = Palette.Peach.Lighter(0.35f) },
            sunHeight: 58, sunYaw: 28);
        air.FindBelow<Light>()!.intensity = 0.6f;
        return air;
    }
}
