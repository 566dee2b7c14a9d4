namespace App.Interactives.Actions;

public sealed class InteractiveActionItemSettings : SettingsItem, IInteractiveActionItemSettings
{
    public InteractiveActionType interactiveActionType;
    public Picture? icon;
    public int titleID;

    string IInteractiveActionItemSettings.ActionID => id;

    InteractiveActionType IInteractiveActionItemSettings.InteractiveActionType => interactiveActionType;

    Picture? IInteractiveActionItemSettings.Icon => icon;

    int IInteractiveActionItemSettings.TitleID => titleID;
}
