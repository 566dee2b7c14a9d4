namespace App.GUI;

public abstract class AbstractSharedGui : Component
{
    /// <summary>Those that are off when the scene begins.</summary>
    public abstract AbstractGuiItem[] GetAllItems();
}
