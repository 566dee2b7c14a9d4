namespace Content.Menu;

/// <summary>Leads into the city, or out of the game.</summary>
sealed class MenuButtons : Component
{
    public Button play = null!, quit = null!;

    protected override void OnCreated()
    {
        play.Clicked.Add(Play);
        quit.Clicked.Add(Loop.Quit);
    }

    protected override void OnFrame()
    {
        if (play.interactable && (Input.Pressed(Key.Enter) || Input.Pressed(Key.Space)))
            Play();
    }

    void Play()
    {
        play.interactable = false;
        ServiceLocator.Get<SceneLoadManager>(showError: true).OrNull()?.LoadGame();
    }
}
