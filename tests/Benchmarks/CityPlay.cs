using Content.Hud;

namespace Benchmarks;

/// <summary>The city as a new player finds it, ready for somebody at the keys.</summary>
static class CityPlay
{
    public static void Begin(int seed)
    {
        World.Reset();
        Preferences.DeleteAll();
        KeyMap.Apply();
        Time.IsScripted = true;
        Chance.Seed(seed);
        SceneLoader.Load(SceneNames.GameScene);
        World.Find<FirstErrand>()!.CancelInvokes();
    }
}
