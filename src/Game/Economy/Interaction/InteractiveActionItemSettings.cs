/*
 * Offers the fields of a catalogue entry through the read-only properties of its interface, with
 * the inherited id as the action's ID.
 */
namespace App.Interactives.Actions;

public sealed class InteractiveActionItemSettings : SettingsItem, IInteractiveActionItemSettings
{
    public InteractiveActionType m_InteractiveActionType;
    public Picture? m_Icon;
    public int m_TitleID;

    public string ActionID => id;
    public InteractiveActionType InteractiveActionType => m_InteractiveActionType;
    public Picture? Icon => m_Icon;
    public int TitleID => m_TitleID;
}
