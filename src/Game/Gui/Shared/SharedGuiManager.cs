namespace App.GUI;

/// <summary>Leads the shared parts of the HUD over a change of screens.</summary>
public sealed class SharedGuiManager : Component
{
    readonly HashSet<AbstractGuiItem> itemsToDeactivate = new(64), dirtyItems = new(64);
    AbstractSharedGui? sharedGui;

    /// <summary>While set, items that are switched off stay to be seen until the next screen is there.</summary>
    public bool DeactivationSuspended { get; set; }

    public void Initialize(AbstractSharedGui shared)
    {
        foreach (var item in shared.GetAllItems())
            item.Active = false;
        sharedGui = shared;
    }

    protected override void OnFirstFrame()
    {
        if (sharedGui.Exists())
            DressRehearsal.Hold(sharedGui.Object);
    }

    /// <summary>What the screen that leaves had switched on.</summary>
    public void DeativateDirtyItems()
    {
        foreach (var item in dirtyItems)
        {
            item.ReleaseDirty();
            item.Active = false;
        }
        dirtyItems.Clear();
    }

    /// <summary>The next screen is there: what it didn't want goes.</summary>
    public void DispatchDeactivation()
    {
        foreach (var item in itemsToDeactivate)
            item.DispatchDeactivation();
        itemsToDeactivate.Clear();
    }

    public void AddToDeactive(AbstractGuiItem item) => itemsToDeactivate.Add(item);

    public void RemoveFromDeactive(AbstractGuiItem item) => itemsToDeactivate.Remove(item);

    public void AddDirtyItem(AbstractGuiItem item) => dirtyItems.Add(item);
}
