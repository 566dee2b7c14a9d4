/*
 * Tests the developers' console from the menu scene: how it is unlocked, what its numbers and
 * actions change, and how it gets along with an advertisement and a new start. Unlock does the
 * secret presses, after which one more Escape opens the window and another closes it. An open
 * window stops time, so the time scale is checked along with it.
 */
using App.GUI.Console;

namespace Game.Tests.Boot;

public sealed class ConsoleTests : GameTest
{
    public ConsoleTests()
    {
        SceneLoader.Load(SceneNames.MenuScene);
        Run(0.1f);
    }

    static LogConsole Window => World.Find<LogConsole>()!;

    [Theory]
    [InlineData(12, 3.2f, true)]
    [InlineData(11, 3.2f, false)]
    [InlineData(12, 1, false)]
    public void Many_presses_and_a_long_one_unlock_it(int presses, float held, bool opens)
    {
        Unlock(Hands, presses, held);
        Press(Key.Escape);
        Assert.Equal(opens, Window.IsOpen);
        // Both conditions are needed: the right number of presses and a long last one. Otherwise
        // time runs on.
        Assert.Equal(opens, Time.Scale < 0.001f);
        // Once unlocked, Escape belongs to the console and no longer to the pause button; while
        // locked it stays with the pause.
        Assert.Equal(!opens, InputMap.Buttons["Pause"].Contains(Key.Escape));
        Press(Key.Escape);
        Assert.True(!Window.IsOpen && Time.Scale == 1);

        // There is one, however often somebody comes by.
        SceneLoader.Load(SceneNames.MenuScene);
        Run(0.1f);
        Assert.Single(World.FindAll<DeveMob>());
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void Numbers_and_actions_do_what_they_say_and_the_next_start_begins_anew()
    {
        var (console, save) = (World.Find<DeveMob>()!, World.Find<SaveEntities>()!.PlayerSave);
        Unlock(Hands);
        Press(Key.Escape);
        Variables.CasRange.Change(4);
        Assert.False(Preferences.HasKey("Console"));
        Variables.PenizeInt.Change(1);
        // Read after the numbers were changed and before the actions, so the difference holds only
        // what the two actions did together.
        var (money, points) = (save.score, save.skillPoints);
        console.PridatStaty();
        console.AddAllWeaponsAndAmmo();
        Assert.True(save.score == money + 2000 && save.skillPoints == points + 1);
        Press(Key.Escape);
        // The changed time scale takes effect when the window closes; until then time stands
        // still.
        Assert.Equal(2, Time.Scale);

        // Stands for a new start of the program: neither the score nor an entry for the console
        // may have outlasted it.
        GameRun.Begin();
        SceneLoader.Load(SceneNames.MenuScene);
        Run(0.1f);
        Assert.Equal(0, World.Find<SaveEntities>()!.PlayerSave.score);
        Assert.False(Preferences.HasKey("Console"));
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void An_advertisement_over_it_leaves_it_open()
    {
        Unlock(Hands);
        Press(Key.Escape);
        PlennixSDK.GetInstance()!.InterstitialAd();
        // The card covers the console for a while; waiting until it is gone shows whether closing
        // it wrongly sets time going again.
        RunUntil(static () => !World.Find<AdCard>().Exists());
        Assert.True(Window.IsOpen && Time.Scale < 0.001f);
        Press(Key.Escape);
        Assert.True(!Window.IsOpen && Time.Scale == 1);
        // The scripted hands must be the source of input again after the advertisement.
        Assert.Same(Hands, Input.Source);
    }

    /// <summary>The way to it that players aren't told: so many presses, the last of them a long one.</summary>
    internal static void Unlock(ScriptedInput hands, int presses = 12, float held = 3.2f)
    {
        for (var press = 1; press <= presses; press++)
        {
            hands.Hold(Key.Escape);
            Run(press < presses ? 0.1f : held);
            hands.Release(Key.Escape);
            Run(0.1f);
        }
    }
}
