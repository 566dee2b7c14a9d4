using Content.Doors;
using Content.Effects;
using Content.Things;
using Content.Weapons;

namespace Content.Journeys;

/// <summary>What turns a place behind a door into a scene that the player can enter and leave again.</summary>
static class Visit
{
    /// <summary>
    /// The steps after a place's own sights: services, music, the hero before the door through which he came, his camera and
    /// controls, and the way back.
    /// </summary>
    /// <param name="door">On the floor in the middle of the doorway. Four metres before it have to be free.</param>
    /// <param name="yaw">The way into the place.</param>
    /// <param name="sight">How far one can see, in metres; the player's option takes a part of it.</param>
    /// <param name="farewell">Number of the text on the way out, where that has more to say than where it leads.</param>
    public static IReadOnlyList<Func<SceneObject>> OnFoot(
        SceneType place, Vector3 door, float yaw, float sight = 500, int farewell = 0) =>
    [
        () => SceneServices.Build(place, sight), SceneServices.MusicBox, FightServices.Build,
        () => Doorways.OutOf(place, farewell).At(door, yaw), static () => Arrivals().With(new LooksAway()),
        () => Chosen(place, door + Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, yaw)) * Doorways.ArrivalDistance, yaw),
        Eye,
    ];

    /// <summary>
    /// The steps for a place that puts the hero where it needs him. Its screens lead back.
    /// </summary>
    public static IReadOnlyList<Func<SceneObject>> Performing(SceneType place, float sight = 500) =>
    [
        () => SceneServices.Build(place, sight), SceneServices.MusicBox, FightServices.Build,
        () => Doorways.UnseenOutOf(place), Arrivals, () => Chosen(place, Vector3.Zero, 0), Eye,
    ];

    /// <summary>
    /// The steps for a place that is only looked at. It brings a camera tagged <see cref="Tags.MainCamera"/> itself.
    /// </summary>
    public static IReadOnlyList<Func<SceneObject>> Looking(SceneType place) =>
    [
        () => SceneServices.Build(place), SceneServices.MusicBox,
        () => Doorways.UnseenOutOf(place), .. place == SceneType.LootScene ? [LootArrivals, WayBackScreen.Build] : new[] { Arrivals },
    ];

    /// <summary>Finds the right spot for whoever comes in.</summary>
    public static SceneObject Arrivals() => new("Arrivals") { Components = { new MiniGameTriggerZoneManager() } };

    static SceneObject LootArrivals() => new("Arrivals") { Components = { new LootSceneMiniGameTriggerZoneManager() } };

    /// <summary>The hero whom the player has chosen comes in here.</summary>
    static SceneObject Chosen(SceneType place, Vector3 position, float yaw)
    {
        var heroes = People.Heroes.Ready();
        // Whoever cuts hair talks, and so it counts who he is.
        Component provider = place == SceneType.HairDressingMiniGame
            ? new HeroSceneProvider { heroSettings = Resources.Load<HeroSettings>("Settings/HeroSettings") }
            : new PlayerCreator { playerTemplates = heroes };
        return new SceneObject("Hero's start") { Tag = Tags.PlayerInitPosition, Components = { provider } }.At(position, yaw);
    }

    public static SceneObject Hero(Vector3 position, float yaw)
    {
        var hero = Resources.Load<SceneObject>("Player/Hero")!.Copy();
        hero.Find<Animator>()!.Prepare();
        hero.Transform.SetLocalPose(position, Maths.Euler(0, yaw));
        return hero;
    }

    /// <summary>Sees and hears what the hero does, in one of the ways between which the manager chooses.</summary>
    [Template("Scenes/Eye")]
    public static SceneObject Eye()
    {
        var rig = new CameraRigController();
        return new("Camera rig")
        {
            Components = { new RigInputSource(), rig },
            Children =
            {
                new SceneObject("Eye")
                {
                    Tag = Tags.MainCamera,
                    Components =
                    {
                        new Camera { leastAspect = 1 }, new AudioListener(), new CameraManager(),
                        new RigCamera { cameraController = rig, followMotorDelay = 0.8f },
                        new ClimbCameraFix(),
                        new LevelFlight(),
                        new GunShopCamera { speed = 9, rotationSpeed = 260, Enabled = false }, new ClothesShopCamera { Enabled = false },
                        new HelicopterCamera { Enabled = false }, new SkateboardCamera { Enabled = false },
                        new AirplaneCamera { Enabled = false }, new RestPlaceCamera { Enabled = false },
                        new DogShopCamera { Enabled = false }, new LootCamera { Enabled = false },
                        // Too fast for anybody to see what lies between the back of a head and its face.
                        new HairDressingSaloonCamera { speed = 150, Enabled = false },
                    },
                    Children = { Scopes.Build() },
                }.Coloured(),
            },
        };
    }
}
