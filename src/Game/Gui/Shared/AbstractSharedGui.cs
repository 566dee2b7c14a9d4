namespace App.GUI;

/// <summary>Parts of the display that several screens use, each of which shows those it wants.</summary>
public abstract class AbstractSharedGui : Component
{
    /// <summary>Those that are off when the scene begins.</summary>
    public abstract AbstractGuiItem[] GetAllItems();
}
