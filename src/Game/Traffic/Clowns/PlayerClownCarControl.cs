/*
 * Ties the parts of the clown car together. Entering this vehicle switches the detector and the
 * music on; entering another or leaving switches them off. People touched go through Collect into
 * the HumanCollector, and the cannon takes them out of it again in the physics step. Music and
 * jokes share TryPlaySound, each with its own source and next time.
 */
namespace App.Traffic;

/// <summary>
/// A car that swallows whoever it touches while the player drives it, and shoots them out of its cannon again, to music.
/// </summary>
public sealed class PlayerClownCarControl : Component
{
    /// <summary>Seconds of rest after a piece of music, and after a joke.</summary>
    public FloatRange backgroundSoundInterval, effectSoundInterval;
    public AudioClip[] backgroundSounds = [], effectSounds = [];

    /// <summary>The children that sound.</summary>
    public const string MusicName = "Music", EffectsName = "ActionEffects";

    readonly List<AbstractVehicleDriver> drivers = new(16);
    VehicleComponents? vehicle;
    PlayerCarControl? wheel;
    ITankTowerControl? towerControl;
    ClownCannon? clownCannon;
    HumanDetector? detector;
    HumanCollector? humanCollector;
    AudioSource? audioBackground, audioEffects;

    /// <summary>Game time; 0 is never.</summary>
    float nextBackgroundSoundTime, nextEffectSoundTime;

    /// <summary>Whoever is getting out has let go of the wheel.</summary>
    bool IsDriven => wheel.OrNull()?.Enabled == true;

    protected override void OnCreated()
    {
        (vehicle, wheel) = (Find<VehicleComponents>(), Find<PlayerCarControl>());
        (towerControl, clownCannon) = (FindBelow<ITankTowerControl>(), FindBelow<ClownCannon>());
        (detector, humanCollector) = (FindBelow<HumanDetector>(), FindBelow<HumanCollector>());
        (audioBackground, audioEffects) = (Voice(MusicName), Voice(EffectsName));
        // Cannon and detector must work on the same collector, or those swallowed could never be
        // shot.
        clownCannon.OrNull()?.Initialize(humanCollector);
        if (detector.Exists())
            (detector.HumanDetected, detector.StreetVehicleDetected, detector.HumanRagdollDetected) = (TakeWalker, TakeRider, TakeFallen);
        ServiceLocator.SubscribeMessage(MessageID.Player.VehicleEnter, this, OnVehicleEntered);
        ServiceLocator.SubscribeMessage(MessageID.Player.VehicleLeave, this, FallSilent);
    }

    protected override void OnPhysicsStep()
    {
        // IsDriven is asked at each step, so the tower follows the wheel and not the enter and
        // leave messages. Once nobody drives, only a tower still in PlayerControl is sent Home;
        // other states are left alone.
        if (IsDriven)
        {
            towerControl.OrNull()?.SetState(TankTowerState.PlayerControl);
            if (clownCannon.OrNull()?.Control(InputUtils.WaterShoot.IsPressed) == true)
                Joke();
        }
        else if (towerControl.Exists() && towerControl.CurrentTankTowerState == TankTowerState.PlayerControl)
            towerControl.SetState(TankTowerState.Home);
    }

    protected override void OnFrame() =>
        TryPlaySound(audioBackground, backgroundSounds, backgroundSoundInterval, ref nextBackgroundSoundTime);

    void OnVehicleEntered(object? sender, object? data)
    {
        // Data of another type becomes null through the cast and so counts as another vehicle.
        if (data as VehicleComponents != vehicle)
        {
            FallSilent();
            return;
        }
        detector.OrNull()?.IsActive = true;
        // The player's songs go on when he gets out, as after a radio.
        ServiceLocator.Get<MusicPlayer>().OrNull()?.Stop();
        // Zero would block the joke, so the time is set to now and the first one can sound at
        // once. The music starts only after a rest.
        nextEffectSoundTime = Time.Now;
        Joke();
        nextBackgroundSoundTime = Time.Now + backgroundSoundInterval.GetRandomValue();
    }

    void FallSilent()
    {
        detector.OrNull()?.IsActive = false;
        // Zero keeps OnFrame from starting music until the next entry sets a time. A joke that is
        // already sounding isn't cut off.
        nextBackgroundSoundTime = 0;
        audioBackground.OrNull()?.Stop();
    }

    void TakeWalker(SceneObject human)
    {
        // The player on foot isn't swallowed, nor is anybody who sits in a vehicle.
        if (human.Tag == Tags.Player)
            return;
        human.FindAll(drivers);
        foreach (var driver in drivers)
            if (driver.SittingInVehicle)
                return;
        Collect(human);
    }

    /// <summary>
    /// Whoever rides is thrown off first, and then he is collected, not his vehicle. With no driver
    /// the chain ends in null, which Collect ignores.
    /// </summary>
    void TakeRider(SceneObject ride) => Collect((ride.Find<VehicleComponents>().OrNull()?
        .KickOffCurrentDriver(relocateCharacter: true, relocateForward: false)).OrNull()?.Object);

    void TakeFallen(SceneObject human)
    {
        if (human.Tag != Tags.Player)
            Collect(human);
    }

    void Collect(SceneObject? human)
    {
        // Only somebody with a Resetor can be collected, since the collector despawns by it.
        if (!human.Exists() || !human.TryFind(out Resetor? person))
            return;
        humanCollector.OrNull()?.CollectHuman(person);
        Joke();
    }

    void Joke() => TryPlaySound(audioEffects, effectSounds, effectSoundInterval, ref nextEffectSoundTime);

    /// <summary>When its time has come, and nothing else sounds there; else later.</summary>
    static void TryPlaySound(AudioSource? source, AudioClip[] clips, FloatRange interval, ref float nextTime)
    {
        if (!source.Exists() || clips.Length == 0 || nextTime == 0 || Time.Now < nextTime)
            return;
        // Either waits out what is sounding or begins a random clip, and counts the rest from its
        // end. With 4 s left and an interval of 10, the next try comes in 14 s; a new clip of 180
        // s makes it 190.
        var left = source.IsPlaying && source.clip is { } running ? running.Length - source.Time : Begin(source, Chance.Of(clips));
        nextTime = Time.Now + interval.GetRandomValue() + left;
    }

    static float Begin(AudioSource source, AudioClip clip)
    {
        source.clip = clip;
        source.Play();
        return clip.Length;
    }

    /// <summary>
    /// Looks among the direct children only; without a match the source stays null and TryPlaySound
    /// does nothing.
    /// </summary>
    AudioSource? Voice(string name) => Object.Children.FirstOrDefault(child => child.Name == name).OrNull()?.Find<AudioSource>();
}
