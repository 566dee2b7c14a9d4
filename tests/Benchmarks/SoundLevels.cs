/*
 * Renders each kind of sound as it reaches two ears and judges its loudness against fixed limits.
 * Kinds gathers the list from the game's own templates and settings; each entry carries an action
 * that starts its sound at a given place. Measured has Audition run that action and turns what is
 * heard into a Level. Value sorts and prints the levels and returns how many have a fault.
 */
using App.Effects;
using App.Fighting;
using App.Powers;
using App.Vehicles;
using App.Weapons;
using Content.Music;
using Engine.Sound.Synthesis;

namespace Benchmarks;

/// <summary>
/// How loud each kind of sound is at its usual distance, in LUFS at the player's ears, loudest first, and what a laptop leaves of it.
/// Sounds are at full volume, music at that of a new player. The number: how many are too loud, or too soft for what they tell him.
/// </summary>
static class SoundLevels
{
    /// <summary>Nothing may be louder; and what the player must not miss is at least so loud.</summary>
    const double Loudest = -10, Telling = -24;

    /// <summary>Hertz below which the speakers of a laptop are silent.</summary>
    const float SmallestSpeaker = 180;

    /// <summary>Metres from his ears to the hero, and to the car that he drives.</summary>
    const float Hero = 4.2f, OwnCar = 7;

    /// <summary>
    /// Shared by the sounds of the interface and by the second voice of the powers. It keeps the
    /// settings of a new source, so a change to it would shift all of them.
    /// </summary>
    static readonly AudioSource screens = new();

    /// <summary>
    /// Play receives the place of the sound, Metres ahead of the ears, and starts it there; Seconds
    /// is how long the ears listen.
    /// </summary>
    readonly record struct Kind(string Name, float Metres, Action<Vector3> Play, bool IsTelling = false, float Seconds = 2);

    /// <summary>
    /// Fault is empty when nothing is wrong, and Value counts by that.
    /// </summary>
    readonly record struct Level(string Name, double Heard, double OnLaptop, string Fault)
    {
        public override string ToString() => $"  {Name,-34}{Heard,7:0.0}{OnLaptop,7:0.0}{Fault}";
    }

    [Benchmark("sounds_out_of_balance")]
    static double Value()
    {
        // The array keeps the results, for they are gone through twice below, and a lazy query
        // would render every sound again.
        var levels = Kinds().Select(Measured).OrderByDescending(static level => level.Heard).ToArray();
        foreach (var level in levels)
            Console.WriteLine(level);
        return levels.Count(static level => level.Fault != "");
    }

    /// <summary>
    /// Only the full sound is judged; the laptop's level is just shown. Too loud applies to every
    /// kind, too soft only to telling ones: -9 is too loud for all, while -26 is a fault for a
    /// siren but not for a click.
    /// </summary>
    static Level Measured(Kind kind)
    {
        var ears = Audition.Hear(kind.Seconds, new(0, 0, kind.Metres), kind.Play);
        var heard = Both(ears);
        return new($"{kind.Name}, {kind.Metres:0} m", heard, Both(Array.ConvertAll(ears, OnLaptop)),
            heard > Loudest ? "  too loud" : kind.IsTelling && heard < Telling ? "  too soft" : "");
    }

    /// <summary>
    /// Averages the power of the ears, not their decibels. Ears at -20 and -30 have powers of 0.01
    /// and 0.001, on average 0.0055, which is -22.6; a plain mean would say -25 and underrate a
    /// sound from one side.
    /// </summary>
    static double Both(float[][] ears) =>
        10 * Math.Log10(ears.Average(static ear => Math.Pow(10, Loudness.AtMost(ear) / 10)));

    /// <summary>
    /// The factors 0.541 and 1.307 are those of the two stages of a fourth-order Butterworth
    /// filter, so they belong together: changing one alone bends the response around the cut-off.
    /// The samples are copied into the tone.
    /// </summary>
    static float[] OnLaptop(float[] ear) =>
        new Tone(_ => [.. ear]).HighPass(SmallestSpeaker, 0.541f).HighPass(SmallestSpeaker, 1.307f).Render(ear.Length);

    /// <summary>
    /// Building this list runs all the iterators to their end, so the templates that they load are
    /// there before the first sound is heard. The actions run only later, in Measured.
    /// </summary>
    static IEnumerable<Kind> Kinds() =>
    [
        .. Effects(), .. OfTheHero(), .. Guns(), .. Powers(), .. Vehicles(), .. Around(),
    ];

    static IEnumerable<Kind> Effects() =>
    [
        Effect("Explosion", 20), Effect("Explosion", 60, seconds: 3), Effect("LevelUp", Hero, isTelling: true),
        Effect("Impacts/Metal", 12), Effect("Impacts/Concrete", 12), Effect("Impacts/Blood", 12), Effect("Impacts/GlassBurst", 8),
        Effect("Splash", 8), Effect("Fire", 10),
    ];

    static IEnumerable<Kind> OfTheHero()
    {
        var hero = Load("Player/Hero");
        var (voice, fists) = (hero.Find<AudioSource>()!, hero.Find<AdvancedFightController>()!);
        yield return Voice("Own step", Hero, voice, "Steps/Stone");
        yield return Voice("Own jump", Hero, voice, "Movement/Jump");
        yield return Voice("Own landing", Hero, voice, "Movement/Land");
        yield return Voice("Own hand on a wall", Hero, fists.audioSource!, "Movement/Grip");
        yield return Voice("Own throw", Hero, fists.audioSource!, "Movement/Throw");
        // Clips that are added to the asset are measured without a change here.
        foreach (var clip in fists.fightSounds!.strikeClips)
            yield return Voice($"Blow: {clip.Name}", Hero, fists.audioSource!, clip, isTelling: true);
    }

    /// <summary>
    /// Each launcher is heard twice, from the hero's hands and from 20 m away. Prefabs without a
    /// launcher or without a shot sound have to drop out here, since Fired takes the first sound
    /// unasked.
    /// </summary>
    static IEnumerable<Kind> Guns() =>
        Resources.Load<GunPrefabsAsset>("Settings/GunPrefabs")!.weaponLauncherPrefabs.Select(static gun => gun.Find<WeaponLauncher>())
            .Where(static gun => gun.Exists() && gun.SoundGun.Length > 0)
            .SelectMany(static gun => new[] { Fired("Own", gun!, Hero), Fired("Enemy's", gun!, 20) });

    /// <summary>For half a second, if it is automatic.</summary>
    static Kind Fired(string whose, WeaponLauncher gun, float metres) => new($"{whose} {gun.gunName}", metres, at =>
    {
        // The first shot is fired in any case, further ones only by automatics. With a FireRate of
        // 0.2 they come at 0, 0.2 and 0.4 s. The floor of 0.02 s keeps a rate of zero from looping
        // forever.
        for (var seconds = 0f; seconds == 0 || gun.isAutomat && seconds < 0.5f; seconds += MathF.Max(gun.FireRate, 0.02f))
            Audition.Play(gun.Find<AudioSource>()!, at, gun.SoundGun[0], seconds);
    }, IsTelling: true);

    static IEnumerable<Kind> Powers() =>
    [
        Power("Meteor", 20), Power("Rock", 20), Power("ShockWave", Hero), Power("ThunderStorm", Hero), Power("ShieldBarrier", Hero),
        Power("GroundSlam", Hero), Power("FrostBomb", Hero), Strike("Meteor", 20), Strike("Rock", 20),
    ];

    /// <summary>
    /// The impact sounds from the object in PhysicsObjects, not from the power itself. The
    /// component that refers to it may sit on an inactive child, so those are searched too.
    /// </summary>
    static Kind Strike(string stone, float metres)
    {
        var rest = Load($"Powers/{stone}").FindBelow<Q_FX_ReplaceModelOnCollision>(includeInactive: true)!.PhysicsObjects!;
        return new($"{stone} strikes", metres, at => Audition.Play(rest.Find<AudioSource>()!, at), Seconds: 4);
    }

    /// <summary>Heard from its place and, as the hero's own, with the voice of the screens.</summary>
    static Kind Power(string name, float metres) => new($"Power: {name}", metres, at =>
    {
        var ability = Load($"Powers/{name}").Find<Ability>()!;
        Audition.Play(ability.Find<AudioSource>()!, at, ability.ActivationSound);
        Audition.Play(screens, at, ability.ActivationSound);
    }, Seconds: 4);

    static IEnumerable<Kind> Vehicles()
    {
        var car = Load("Vehicles/hatchback");
        var sounds = car.FindBelow<CarSounds>()!;
        var tyres = car.Find<TyreSounds>()!;
        yield return Voice("Crash of the own car", OwnCar, sounds.crash!, isTelling: true);
        yield return Voice("Horn", 15, sounds.horn!, isTelling: true);
        yield return Voice("Car door opens", 5, sounds.openDoor!);
        yield return Voice("Car door closes", 5, sounds.closeDoor!);
        yield return Voice("Own tyres squeal", OwnCar, tyres.squeal!);
        yield return Engine("Own engine at full revs", OwnCar, car.Find<CarAudio>()!);
        yield return Engine("Engine of another car", 12, car.Find<CarAudio>()!);
        // The siren is no single clip to hand over: a copy of it is placed in the world and
        // started with Run.
        yield return new("Siren", 25, at => Load("Vehicles/policeCar").FindBelow<SireneController>(includeInactive: true)!
            .Instantiate(at, Quaternion.Identity).Run(), IsTelling: true, Seconds: 3);
    }

    static IEnumerable<Kind> Around()
    {
        // The overload that takes a path has no parameter for telling sounds, hence the "with".
        foreach (var name in (string[])["Wanted", "Busted", "ErrandDone", "ErrandFailed"])
            yield return Voice($"Screen: {name}", 1, screens, $"Interface/{name}") with { IsTelling = true };
        yield return Voice("Hurt", 1, screens, "Hero/Hurt") with { IsTelling = true };
        yield return Voice("Change of weapons", 1, screens, "Weapons/Draw");
        yield return Voice("Click", 1, screens, "Interface/Click");
        yield return Voice("Coin", 1, screens, "Interface/Coin");
        yield return Voice("Hum of the city", 1, screens, "City/Hum");
        yield return new("Crate", 10, static at => AudioSource.PlayAtPoint(Resources.Load<AudioClip>("Sounds/Things/Crate")!, at));
        yield return Voice("Yell", 10, Load("Citizens/Civilian").Find<AudioSource>()!,
            Resources.Load<AudioClipsAsset>("Sounds/Yells/Man")!.clips[0]);
        yield return Voice("Gravel King roars", 20, Load("Bosses/GravelKing").Find<AudioSource>()!, "Bosses/GravelKing/Roar");
        yield return Voice("Gravel King steps", 20, Load("Bosses/GravelKing").Find<AudioSource>()!, "Bosses/Step");
        var (dog, mech) = (Load("Dogs/Shepherd"), Load("Vehicles/enemyMech").FindBelow<MechSounds>()!);
        yield return Voice("Dog barks", 8, dog.Find<AudioSource>()!, dog.Find<Dog>()!.sounds.Barks[0]);
        yield return Voice("Mech steps", 20, mech.FootSteps!, mech.FootStepClips[0]);
        // The volume is read when the music starts, so SaveEntities must be registered as a
        // service by then.
        yield return new("Music", 1, static at => Audition.Play(
            new() { volume = ServiceLocator.Get<SaveEntities>()!.SettingsSave.musicVolume }, at, Resources.Load<AudioClip>("Music/12")),
            Seconds: 10);
    }

    /// <summary>
    /// Builds a source of its own from the car's settings, at the highest pitch that they give: the
    /// top of the low range times the multiplier. It loops, so that a short clip fills the whole
    /// time of listening.
    /// </summary>
    static Kind Engine(string name, float metres, CarAudio engine) => new(name, metres, at => Audition.Play(new()
    {
        clip = engine.highAccelClip, loop = true, pitch = engine.lowPitchMax * engine.highPitchMultiplier, spatialBlend = 1,
        minDistance = 5, maxDistance = engine.maxRolloffDistance,
    }, at));

    /// <summary>
    /// The instance makes its sound by itself once placed. The template's path below Effects is
    /// also the name in the table.
    /// </summary>
    static Kind Effect(string template, float metres, bool isTelling = false, float seconds = 2) =>
        new(template, metres, at => Load($"Effects/{template}").Instantiate(at, Quaternion.Identity), isTelling, seconds);

    static Kind Voice(string name, float metres, AudioSource source, string clip) =>
        Voice(name, metres, source, Resources.Load<AudioClip>($"Sounds/{clip}")!);

    /// <summary>
    /// The clip may be left out for a source such as the horn; null then goes on to Audition.Play.
    /// </summary>
    static Kind Voice(string name, float metres, AudioSource source, AudioClip? clip = null, bool isTelling = false) =>
        new(name, metres, at => Audition.Play(source, at, clip), isTelling);

    static SceneObject Load(string template) => Resources.Load<SceneObject>(template)!;
}
