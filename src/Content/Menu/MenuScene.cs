using Content.City;
using Content.City.Ground;
using Content.City.Plan;
using Content.Dogs;
using Content.Journeys;
using Content.Shops;
using Content.Things;
using Content.Wardrobe;

namespace Content.Menu;

/// <summary>What is behind the title: the city at evening, and on its promenade the heroes and dogs to choose.</summary>
static class MenuScene
{
    [Scene(SceneNames.MenuScene, index: 1), Scene(SceneNames.AndroidMenuScene), Scene(SceneNames.HuaweiMenuScene)]
    static IReadOnlyList<Func<SceneObject>> Menu() =>
    [
        .. CityScene.Sights.Select(ToLookAt), Evening, Flight, () => SceneServices.Build(SceneType.Menu), SceneServices.MusicBox, Heroes,
        ToLookAt(Offers),
        PromotionBoard.Build, DevelopersConsole.Build,
        () => NextScene.Build(SceneNames.GameScene),
    ];

    /// <summary>Nobody walks here, so nothing has to be solid.</summary>
    static Func<SceneObject> ToLookAt(Func<SceneObject> step) => () =>
    {
        var sight = step();
        SwitchCollidersOff(sight);
        return sight;
    };

    static void SwitchCollidersOff(SceneObject from)
    {
        foreach (var component in from.Components)
            if (component is Collider)
                component.Enabled = false;
        foreach (var child in from.Children)
            SwitchCollidersOff(child);
    }

    static SceneObject Evening() => new("Evening")
    {
        Components =
        {
            new Sky
            {
                zenith = Color.Hex(0x4A3F9E), horizon = Color.Hex(0xFFB483),
                shade = Color.Hex(0x9C98DC), ground = Color.Hex(0xB58A78),
                clouds = 0.7f, haze = 0.0007f,
            },
        },
        Children =
        {
            new SceneObject("Sun")
            {
                Transform = { LocalEulerAngles = new(17, 58, 0) },
                Components = { new Light { isSun = true, color = Color.Hex(0xFFB068), intensity = 1.5f } },
            },
        },
    };

    /// <summary>On the promenade in the last sun.</summary>
    static SceneObject OnPromenade(this SceneObject stand) =>
        stand.At(CityLayout.Place(PlaceKind.HeroStart).Position with { Y = BlockSlab.Height }, yaw: 238);

    static SceneObject Heroes()
    {
        var stand = Podium.Build();
        var heroes = Array.ConvertAll(People.Heroes.All, static hero => Shown(hero.Name));
        return new SceneObject("Heroes to choose")
        {
            Components = { new PlayerSwitch { players = heroes } },
            Children = { stand, heroes },
        }.OnPromenade();
    }

    /// <summary>What else can be bought, once the heroes have their stand.</summary>
    static SceneObject Offers() => new("Trade")
    {
        Components = { new ControlZoneProvider { isMenuScene = true }, new AudioSource(), Trade.Sounds() },
        Children = { WeaponShop.BuildForMenu() },
    };

    static SceneObject Shown(string name)
    {
        var hero = Resources.Load<SceneObject>($"Shown/{name}")!.Copy();
        hero.Find<Animator>()!.Prepare();
        return hero;
    }

    /// <summary>Over the city, and before whatever there is to choose.</summary>
    static SceneObject Flight()
    {
        var (dogs, eye) = DogStand.Build();
        // The manager of dogs makes the root more than scenery, which comes bit by bit: screens look for the cameras at once.
        return new SceneObject("Dogs to choose") { Children = { Eye(eye), dogs.At(0.4f, 0, -3.6f) } }
            .Accompanied(areDogsThere: false).OnPromenade();
    }

    static SceneObject Eye(Transform beforeDogs)
    {
        var theme = Resources.Load<AudioClip>("Menu/Theme")!;
        theme.Prepare();
        return new SceneObject("Eye")
        {
            Tag = Tags.MainCamera,
            Components =
            {
                new Camera { fieldOfView = 50, leastAspect = 1, farClip = 2000 }, new AudioListener(), new CityFlight(),
                // For the screens that open over the city, too. Nobody drives or flies here.
                new CameraManager(), new ClothesShopCamera { Enabled = false }, new RigCamera { Enabled = false },
                new GunShopCamera { Enabled = false }, new DogShopCamera { initPosition = beforeDogs, Enabled = false },
                new AudioSource { clip = theme, loop = true, ignoresListenerVolume = true }, new MusicVolumeAudioSource(),
                new MenuMusic(),
            },
        };
    }
}
