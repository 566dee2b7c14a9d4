namespace App.GUI;

/// <summary>What is done once the present screen lets go. A nested screen lies over another, and leads back to it.</summary>
public enum ViewsManagerAction
{
    None = 0,
    Show = 1,
    ShowLastGameplay = 2,
    ShowNested = 3,
    BackNested = 4,
}
