/*
 * Holds the recipe for the objects that make the city playable: services, music, radio, hum, hero,
 * camera and controls. Loading the class builds none of them; an entry of Steps makes its object
 * when it is invoked, so the caller decides when that cost is paid. The hero also depends on the
 * city layout, which must know a HeroStart place.
 */
using Content.City.Ground;
using Content.City.Plan;
using Content.Strolling;

namespace Content.Boot;

/// <summary>What turns the city from a sight into a game: someone to steer, eyes and ears, controls, and its voice.</summary>
static class CityGame
{
    public static readonly Func<SceneObject>[] Steps =
        [SceneServices.Build, SceneServices.MusicBox, Radio, Hum, Hero, Eye, Controls];

    static SceneObject Hero()
    {
        var start = CityLayout.Place(PlaceKind.HeroStart);
        var hero = Stroller.Lead(Resources.Load<SceneObject>("People/Hero")!.Copy());
        hero.Find<Animator>()!.Prepare();
        // Keeps the X and Z of the start place but replaces its Y, so that he stands at slab
        // height.
        hero.Transform.SetLocalPose(start.Position with { Y = BlockSlab.Height }, Maths.Euler(0, start.Yaw));
        return hero;
    }

    static SceneObject Eye() => new("Eye")
    {
        Tag = Tags.MainCamera,
        Components = { new Camera { farClip = CityPlan.Sight }, new AudioListener(), new StrollCamera() },
    };

    static SceneObject Controls() => Resources.Load<SceneObject>("Hud/WalkControls")!.Copy();

    static SceneObject Radio() => new("Radio")
    {
        Components = { new AudioSource { ignoresListenerVolume = true }, new RadioPlayer { stations = Music.Stations.All() } },
    };

    static SceneObject Hum() => new("Hum")
    {
        Components =
        {
            new AudioSource { clip = Resources.Load<AudioClip>("Sounds/City/Hum"), loop = true, playOnEnable = true },
        },
    };
}
