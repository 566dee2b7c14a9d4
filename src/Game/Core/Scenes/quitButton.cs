namespace App.Core;

/// <summary>For the button that ends the game.</summary>
public sealed class quitButton : Component, IPointerClick
{
    public void quit() => Loop.Quit();

    public void OnPointerClick(PointerEvent pointer) => quit();
}
