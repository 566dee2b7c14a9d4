namespace App.GUI;

/// <summary>
/// A part of the HUD that several screens show. Each screen switches on what it wants; what the next one wants too stays
/// without a blink.
/// </summary>
public abstract class AbstractGuiItem
{
    SharedGuiManager? sharedGuiManager;
    SceneObject? gameObject;
    bool active, addedToDeactiveStack, initialized;

    /// <summary>The present screen has switched it on, so it goes with that.</summary>
    bool dirty;

    /// <summary>What the screens asked for last.</summary>
    public bool Active
    {
        get => active;
        set => SetActive(value);
    }

    public void SetActive(bool value)
    {
        Initialize();
        if (value == active && !addedToDeactiveStack)
            return;
        if (!gameObject.Exists())
            active = value;
        else if (value)
            SwitchOn();
        else if (sharedGuiManager.OrNull()?.DeactivationSuspended == true)
            SwitchOffLater();
        else
            SwitchOff();
    }

    /// <summary>The screens have changed and nobody wants it any more.</summary>
    public void DispatchDeactivation()
    {
        addedToDeactiveStack = false;
        gameObject.SetActiveSafe(false);
    }

    public void ReleaseDirty() => dirty = false;

    protected virtual SceneObject? GetGameObject() => null;

    void Initialize()
    {
        if (initialized)
            return;
        initialized = true;
        gameObject = GetGameObject();
        active = gameObject.OrNull()?.Active ?? active;
        sharedGuiManager = ServiceLocator.Get<SharedGuiManager>(showError: true);
    }

    void SwitchOn()
    {
        if (!dirty)
            sharedGuiManager.OrNull()?.AddDirtyItem(this);
        dirty = true;
        CancelDeactivation();
        active = true;
        gameObject!.Active = true;
    }

    void SwitchOffLater()
    {
        active = false;
        if (addedToDeactiveStack)
            return;
        addedToDeactiveStack = true;
        sharedGuiManager!.AddToDeactive(this);
    }

    void SwitchOff()
    {
        CancelDeactivation();
        active = false;
        gameObject!.Active = false;
    }

    void CancelDeactivation()
    {
        if (!addedToDeactiveStack)
            return;
        addedToDeactiveStack = false;
        sharedGuiManager.OrNull()?.RemoveFromDeactive(this);
    }
}
