/*
 * Subscribes both buttons when created, selects play on the first frame, and then handles the keys
 * by itself.
 */
namespace Content.Menu;

/// <summary>Leads into the city, or out of the game. Arrows choose, too, and Enter takes what is chosen.</summary>
sealed class MenuButtons : Component
{
    public Button play = null!, quit = null!;

    protected override void OnCreated()
    {
        play.Clicked.Add(Play);
        quit.Clicked.Add(Loop.Quit);
    }

    protected override void OnFirstFrame() => Selection.Select(play.Object);

    protected override void OnFrame()
    {
        // Whatever is selected besides quit counts as play, so with nothing selected Enter still
        // plays.
        var chosen = Selection.Current == quit.Object ? quit : play;
        if (Input.Pressed(Key.Up) || Input.Pressed(Key.Down) || Input.Pressed(Key.Tab))
            Selection.Select(chosen == play ? quit.Object : play.Object);
        else if (chosen.interactable && (Input.Pressed(Key.Enter) || Input.Pressed(Key.KeypadEnter) || Input.Pressed(Key.Space)))
            chosen.Clicked.Raise();
    }

    void Play()
    {
        // Comes before the load, so that a second click or Enter cannot start another; nothing
        // here switches them on again.
        play.interactable = quit.interactable = false;
        ServiceLocator.Get<SceneLoadManager>(showError: true).OrNull()?.LoadGame();
    }
}
