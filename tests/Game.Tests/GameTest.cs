using System.Runtime.CompilerServices;
using App.Ads;
using App.Spawn;
using App.Traffic;
using Bots;
using Content;
using Content.Boot;
using Content.Hud;
using Game.Tests.Running;

[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Game.Tests;

/// <summary>A game just started for the first time, in an empty scene, that the test moves on by hand.</summary>
public abstract class GameTest : IDisposable
{
    /// <summary>Seconds in which one screen goes and the next one comes.</summary>
    protected const float ScreenChange = 0.7f;

    /// <summary>With so many pictures a second each has exactly one physics step.</summary>
    protected const int StepsASecond = 50;

    static readonly int usualPictures =
        int.TryParse(Environment.GetEnvironmentVariable("PICTURES_A_SECOND"), out var wanted) ? wanted : StepsASecond;

    /// <summary>Before the first test, for some count up what the game has.</summary>
    [ModuleInitializer]
    internal static void OpenContent()
    {
        AudioClip.AreOnDemand = true;
        Resources.Register(typeof(Editions).Assembly);
        GameContent.KeepWhatTakesLong(Path.Combine(AppContext.BaseDirectory, "kept"));
    }

    protected GameTest()
    {
        QuickLane.CloseCity();
        StartAgain();
    }

    protected LogRecorder Log { get; } = new();

    /// <summary>Those of the player, on the keys and on the mouse.</summary>
    protected ScriptedInput Hands { get; } = new();

    /// <summary>Players' screens differ. A test that counts frames or steps sets <see cref="StepsASecond"/>.</summary>
    protected static int PicturesASecond { get; set; }

    /// <summary>Seconds from one picture to the next.</summary>
    protected static float Picture => 1f / PicturesASecond;

    /// <summary>As if this were the first test of all.</summary>
    protected void StartAgain()
    {
        GameRun.Begin();
        PicturesASecond = usualPictures;
        Time.IsScripted = true;
        Chance.Seed(1);
        Clock.Source = new SetClock();
        QualitySettings.Level = QualityLevel.High;
        // What this machine has, or has left, must not decide how full the city is.
        (DeviceMemory.Size, DeviceMemory.IsShort) = (16_000, static () => false);
        InputMap.Buttons.Clear();
        KeyMap.Apply();
        Preferences.DeleteAll();
        FillVideos();
        StartEdition(Editions.Shipped);
    }

    /// <summary>As if the game had lain there for hours.</summary>
    static void FillVideos()
    {
        var now = (SetClock)Clock.Source;
        now.Now -= VideoSupply.Next * VideoSupply.Most;
        new VideoSupply().Begin();
        now.Now += VideoSupply.Next * VideoSupply.Most;
    }

    protected void StartEdition(GameConfigAsset edition)
    {
        GameRun.Begin();
        Input.Source = Hands;
        GameConfigProvider.Instance.Initialize(edition);
    }

    /// <summary>Puts an object with this component into the scene.</summary>
    protected static T Place<T>(T component, string tag = "") where T : Component
    {
        World.Place(new SceneObject(typeof(T).Name) { Tag = tag, Components = { component } });
        return component;
    }

    protected static void Run(float seconds)
    {
        for (var frame = 0; frame < seconds / Picture; frame++)
            PlayFrame();
    }

    /// <summary>Lets the game run until something is so; fails when that takes longer.</summary>
    /// <param name="seconds">Of play, however fast the machine is and whatever the game's clock does.</param>
    protected static void RunUntil(
        Func<bool> condition, float seconds = 60, [CallerArgumentExpression(nameof(condition))] string awaited = "")
    {
        for (var played = 0f; !condition(); played += Picture)
        {
            Assert.True(played < seconds, $"Waited for {seconds} seconds in vain: {awaited}");
            PlayFrame();
        }
    }

    /// <summary>The same while somebody plays who has nothing but keys and a mouse.</summary>
    protected static void Play(
        Bot bot, Func<bool> condition, float seconds = 120, [CallerArgumentExpression(nameof(condition))] string awaited = "") =>
        RunUntil(() =>
        {
            bot.Play();
            return condition();
        }, seconds, awaited);

    /// <summary>One key after the other, each for as long as a finger stays on it.</summary>
    protected void Press(params Key[] keys) => Press(0.1f, keys);

    /// <param name="pause">Seconds after each key.</param>
    /// <param name="keys">As above.</param>
    protected void Press(float pause, params Key[] keys)
    {
        foreach (var key in keys)
        {
            Hands.Hold(key);
            Run(0.1f);
            Hands.Release(key);
            Run(pause);
        }
    }

    /// <summary>The player drives it, though nobody is to be seen in it: without a driver it would brake by itself.</summary>
    protected static void TakeTheWheel(SceneObject vehicle)
    {
        vehicle.Find<VehicleComponents>()!.Driver = vehicle.Transform;
        vehicle.Find<VehicleModesHandler>().OrNull()?.SetMode(VehicleMode.Player);
        vehicle.Find<StreetVehicleModesHelper>().OrNull()?.SetPlayerState();
        vehicle.Find<TankManager>().OrNull()?.Activate();
    }

    static void PlayFrame()
    {
        Loop.Frame(Picture);
        QuickLane.GiveUpWithoutCity();
    }

    /// <summary>The whole city with nobody in its streets, for tests that are about something else than its life.</summary>
    protected static void LoadQuietCity(bool withDog = false)
    {
        SceneLoader.Load(SceneNames.GameScene);
        Quieten(withDog);
    }

    /// <summary>Also for whoever comes back into the city.</summary>
    protected static void Quieten(bool withDog = false)
    {
        World.Find<VehicleSpawner>()!.Enabled = World.Find<HumanSpawner>()!.Enabled = World.Find<Regulars>()!.Enabled = false;
        World.Find<DogManager>()!.disableDogSpawn = !withDog;
        Run(0.5f);
        // Some came with the city.
        foreach (var person in World.FindAllByTag(Tags.Enemy))
            person.Active = false;
    }

    /// <summary>As if the game went on to the next scene.</summary>
    protected static void ChangeScene() => World.EndScene(World.Roots);

    public virtual void Dispose()
    {
        Log.Dispose();
        World.Reset();
        Clock.Source = TimeProvider.System;
        GC.SuppressFinalize(this);
    }
}
