/*
 * Holds an action's type, icon and title in public fields and offers them read-only through
 * explicit interface members, which can be reached only through a reference of the interface type.
 */
namespace App.Interactives.Actions;

/// <summary>What the display shows for something that a key would use, as designers fill it in.</summary>
public sealed class InteractiveActionItemSettings : SettingsItem, IInteractiveActionItemSettings
{
    public InteractiveActionType interactiveActionType;
    public Picture? icon;
    public int titleID;

    public InteractiveActionItemSettings() { }

    public InteractiveActionItemSettings(InteractiveActionType interactiveActionType, Picture? icon, int titleID) =>
        (this.interactiveActionType, this.icon, this.titleID) = (interactiveActionType, icon, titleID);

    /// <summary>
    /// Comes from the inherited id, which the constructor with values does not take, so it has to
    /// be set separately.
    /// </summary>
    string IInteractiveActionItemSettings.ActionID => id;

    InteractiveActionType IInteractiveActionItemSettings.InteractiveActionType => interactiveActionType;

    Picture? IInteractiveActionItemSettings.Icon => icon;

    int IInteractiveActionItemSettings.TitleID => titleID;
}
