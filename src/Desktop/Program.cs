using System.Runtime;
using App.Core;
using Content;
using Platform;
using Platform.Sound;

const string Game = "city-game";
var data = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
Preferences.Open(Path.Combine(data, Game, "progress.json"));
GameRun.Begin();
GameContent.Register(Path.Combine(CacheFolder(data), Game), Path.Combine(data, Game));
var scene = args.FirstOrDefault() ?? GameContent.FirstScene;
Texture.PaintsAhead = true;
SceneLoader.Prepare(scene);
Rehearsal.Begin(typeof(Loop), typeof(GameWindow), typeof(App.GUI.SceneNames), typeof(Jitter2.World), typeof(GameContent));

// Clears up beside the game and not in its way, first of all what the last scene left behind.
GCSettings.LatencyMode = GCLatencyMode.SustainedLowLatency;
SceneLoader.SceneLoaded += _ => GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
using var window = new GameWindow("Comet Bay");
SoundOutput.Open();
SceneLoader.Load(scene);
var ending = new EndingSignals();
var isWell = window.Run();
GameRun.End();
SoundOutput.Close();
if (isWell)
    return ending.ExitCode;
const int brokenText = 31013;
window.Say(LocalizationManager.GetLocalizedText(brokenText));
return 1;

// Where a system keeps what can be made again at any time.
static string CacheFolder(string data) =>
    Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is { Length: > 0 } own ? own
    : OperatingSystem.IsWindows() ? data
    : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile),
        OperatingSystem.IsMacOS() ? "Library/Caches" : ".cache");
