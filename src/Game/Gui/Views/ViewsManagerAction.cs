namespace App.GUI;

public enum ViewsManagerAction
{
    None = 0,
    Show = 1,
    ShowLastGameplay = 2,
    ShowNested = 3,
    BackNested = 4,
}
