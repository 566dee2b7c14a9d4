/*
 * Walks through the showpieces scene as a player would: leafing through its effects, circling the
 * stage with the camera, and coming and going by way of the console and the menu. Browser and
 * Shown search the world again at each use, so they give the objects of the scene that is loaded
 * at that moment. Press raises a button's click event itself, without a pointer, and lets a tenth
 * of a second pass before the caller looks at the result.
 */
using App.GUI.Console;
using App.Player;
using App.Showpieces;

namespace Game.Tests.Showpieces;

/// <summary>The hall with the game's effects.</summary>
public sealed class GalleryTests : GameTest
{
    static toggleControlSingle Browser => World.Find<toggleControlSingle>()!;

    /// <summary>
    /// Comparing this whole list with a single effect proves two things at once: that one is on,
    /// and the others are off.
    /// </summary>
    static SceneObject[] Shown => [.. Browser.effects.Where(static effect => effect.Active)];

    [Fact]
    public void One_leafs_through_all_effects_in_a_ring_and_each_is_seen()
    {
        SceneLoader.Load(SceneNames.Showpieces);
        Run(0.5f);
        var effects = Browser.effects;
        // One step back from the start must land on the last effect, so the loop's first step
        // forward wraps round to effects[0] and its last one ends on effects[^1] again.
        Press(Browser.prevButton!);
        Assert.Equal([effects[^1]], Shown);
        foreach (var effect in effects)
        {
            Press(Browser.nextButton!);
            Assert.Equal([effect], Shown);
            Assert.Equal(effect.Name, Browser.toggleText!.text);
            // An active object may still show nothing, so this waits for a live particle in some
            // system below the effect.
            RunUntil(() => effect.FindAllBelow<ParticleSystem>().Exists(static system => system.Count > 0));
        }
        Browser.toggleButton!.isOn = false;
        Assert.Empty(Shown);
        // With the effects switched off, leafing on must also switch them on again. The last
        // effect was current, so the next one is the first.
        Press(Browser.nextButton!);
        Assert.True(Browser.toggleButton.isOn);
        Assert.Equal([effects[0]], Shown);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void The_right_button_leads_the_camera_round_the_stage_and_the_wheel_brings_it_closer()
    {
        SceneLoader.Load(SceneNames.Showpieces);
        Run(0.5f);
        var (eye, middle) = (World.Find<MysticOrbit>()!, World.Find<MysticOrbit>()!.target!);
        var (from, distance) = (eye.Transform.Position, eye.distance);
        Hands.Hold(Key.MouseRight);
        Hands.MoveMouse(new(60, 0));
        Hands.Scroll(0.5f);
        Run(0.5f);
        Assert.True(Vector3.Distance(from, eye.Transform.Position) > 1);
        // The orbit distance was read before the scroll, and half a notch must shorten it by 2.5,
        // which makes 5 for a full one.
        Assert.Equal(distance - 2.5f, Vector3.Distance(eye.Transform.Position, middle.Position), tolerance: 0.01f);
        Assert.True(Maths.Angle(eye.Transform.Forward, middle.Position - eye.Transform.Position) < 0.1f);
    }

    [Fact]
    public void The_developers_console_leads_there_out_of_a_game_that_stands_still_and_a_button_back_to_the_menu()
    {
        SceneLoader.Load(SceneNames.MenuScene);
        Run(0.1f);
        // The world almost stands still when the console is used. The change of scene must work
        // all the same and bring the scale back to 1.
        Time.Scale = 0.0001f;
        World.Find<LogConsole>()!.Turn(true);
        World.Find<DeveMob>()!.Showpieces();
        RunUntil(static () => SceneLoader.ActiveScene.Name == SceneNames.Showpieces);
        Run(0.1f);
        Assert.Equal(1, Time.Scale);
        Assert.Single(Shown);
        Press(World.FindByName("Menu")!.Find<Button>()!);
        RunUntil(static () => SceneLoader.ActiveScene.Name == SceneNames.MenuScene);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void Nothing_of_the_city_is_missed_there_by_whoever_left_it_at_the_wheel_and_on_an_errand()
    {
        LoadQuietCity();
        // The hero sits at the wheel and has a quest running when the scene changes, so whatever
        // still refers to the city has three seconds to log an error.
        ServiceLocator.GetPlayerModel().HeroObject!.Find<CarDriver>()!.RunDirectlySitting(Resources.Load<SceneObject>("Vehicles/taxi")!
            .Instantiate(new Vector3(661, 0.1f, 722), Quaternion.Identity).Find<VehicleComponents>()!);
        World.Find<QuestManager>()!.StartQuest("runawayPages");
        Run(1);
        World.Find<SceneLoadManager>()!.Load(SceneNames.Showpieces);
        RunUntil(static () => SceneLoader.ActiveScene.Name == SceneNames.Showpieces);
        Run(3);
        Assert.Empty(Log.Errors);
    }

    static void Press(Button button)
    {
        button.Clicked.Raise();
        Run(0.1f);
    }
}
