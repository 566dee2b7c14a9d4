namespace App.Interactives.Actions;

public sealed class InteractiveActionItemSettings : SettingsItem, IInteractiveActionItemSettings
{
    public InteractiveActionType interactiveActionType;
    public Picture? icon;
    public int titleID;

    public InteractiveActionItemSettings() { }

    public InteractiveActionItemSettings(InteractiveActionType interactiveActionType, Picture? icon, int titleID) =>
        (this.interactiveActionType, this.icon, this.titleID) = (interactiveActionType, icon, titleID);

    string IInteractiveActionItemSettings.ActionID => id;

    InteractiveActionType IInteractiveActionItemSettings.InteractiveActionType => interactiveActionType;

    Picture? IInteractiveActionItemSettings.Icon => icon;

    int IInteractiveActionItemSettings.TitleID => titleID;
}
