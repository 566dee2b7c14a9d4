using Content;
using Platform;

Preferences.Open(Path.Combine(
    Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create),
    "city-game", "progress.json"));
GameContent.Register();

using var window = new GameWindow("The City");
SceneLoader.Load("Yard");
window.Run();
