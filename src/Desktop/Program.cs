using Content;
using Platform;
using Platform.Sound;

Preferences.Open(Path.Combine(
    Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create),
    "city-game", "progress.json"));
GameContent.Register();

using var window = new GameWindow("The City");
SoundOutput.Open();
SceneLoader.Load("Yard");
window.Run();
SoundOutput.Close();
