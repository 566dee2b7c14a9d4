using App.Core;
using App.Effects;
using App.Util;
using Content.Boot;

namespace Benchmarks;

/// <summary>One thing of the game at a place before the player's ears, as the mixer would send it to the device.</summary>
static class Audition
{
    const int FramesASecond = 60, Samples = Mixer.Rate / FramesASecond;

    public static float[][] Hear(float seconds, Vector3 at, Action<Vector3> play)
    {
        Prepare();
        var block = new float[Samples * 2];
        // Sounds go on unheard until the mixer knows that a device listens.
        Step(block);
        Step(block);
        play(at);
        var frames = (int)(seconds * FramesASecond);
        var heard = new[] { new float[frames * Samples], new float[frames * Samples] };
        for (var frame = 0; frame < frames; frame++)
        {
            Step(block);
            for (var i = 0; i < block.Length; i++)
                heard[i & 1][frame * Samples + i / 2] = block[i];
        }
        return heard;
    }

    static void Step(float[] block)
    {
        Loop.Frame(1f / FramesASecond);
        // A clip that is still in the making would come late.
        while (AudioClip.InTheMaking > 0)
            Thread.Sleep(1);
        SoundWorld.Mixer.Render(block);
    }

    /// <summary>A clip on a source as it stands in its template, without all that belongs to it there.</summary>
    /// <param name="delay">Seconds.</param>
    public static void Play(AudioSource like, Vector3 at, AudioClip? clip = null, float delay = 0)
    {
        var source = new AudioSource
        {
            clip = clip ?? like.clip, volume = like.volume, pitch = like.pitch, loop = like.loop && clip is null,
            spatialBlend = like.spatialBlend, minDistance = like.minDistance, maxDistance = like.maxDistance, rolloff = like.rolloff,
        };
        World.Place(new SceneObject("Voice") { Transform = { LocalPosition = at }, Components = { source } });
        source.PlayDelayed(delay);
    }

    static void Prepare()
    {
        World.Reset();
        Chance.Seed(1);
        GameConfigProvider.Instance.Initialize(Editions.Shipped);
        World.Place(new SceneObject("Services") { Components =
        {
            new SettingsContainer { settings = [Resources.Load<DogSettings>("Settings/DogSettings")] },
            new SaveEntities(), new SmartPooler(), new EffectsManager(), new AddressableAssetsManager(), new FragmentableObjectCache(),
        } });
        World.Place(new SceneObject("Ears") { Tag = Tags.MainCamera, Components = { new Camera(), new AudioListener() } });
    }
}
