using Content.Hud;

namespace Benchmarks;

/// <summary>A place behind a door as a new player finds it, and his hands.</summary>
static class PlacePlay
{
    public static ScriptedInput Begin(string scene, int seed = 1)
    {
        World.Reset();
        Preferences.DeleteAll();
        KeyMap.Apply();
        Time.IsScripted = true;
        Chance.Seed(seed);
        var hands = new ScriptedInput();
        Input.Source = hands;
        SceneLoader.Load(scene);
        Play(0.5f, static () => false, static () => { });
        return hands;
    }

    /// <summary>With time for each screen to come and go.</summary>
    public static void Press(this ScriptedInput hands, params Key[] keys)
    {
        foreach (var key in keys)
        {
            hands.Tap(key);
            Play(0.7f, static () => false, static () => { });
        }
    }

    /// <summary>Answers how many seconds it took.</summary>
    public static float Play(float longest, Func<bool> isOver, Action move)
    {
        var seconds = 0f;
        for (; seconds < longest && !isOver(); seconds += Time.PhysicsStep)
        {
            move();
            Loop.Frame(Time.PhysicsStep);
        }
        return seconds;
    }
}
