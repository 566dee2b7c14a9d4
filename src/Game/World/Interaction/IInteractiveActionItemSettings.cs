namespace App.Interactives.Actions;

/// <summary>What the display shows for something that a key would use.</summary>
public interface IInteractiveActionItemSettings
{
    string ActionID { get; }
    InteractiveActionType InteractiveActionType { get; }
    Picture? Icon { get; }
    int TitleID { get; }
}
