namespace App.Core;

/// <summary>For the button that ends the game.</summary>
public sealed class quitButton : Component
{
    public void quit() => Loop.Quit();
}
