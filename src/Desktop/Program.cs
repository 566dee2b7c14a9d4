using Content;
using Platform;
using Platform.Sound;

var folder = Path.Combine(
    Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create),
    "city-game");
Preferences.Open(Path.Combine(folder, "progress.json"));
NavigationSurface.CacheFolder = Path.Combine(folder, "ground");
GameContent.Register();

using var window = new GameWindow("The City");
SoundOutput.Open();
SceneLoader.Load("Yard");
window.Run();
SoundOutput.Close();
