namespace App.Interactives.Actions;

public interface IInteractiveActionItemSettings
{
    string ActionID { get; }
    InteractiveActionType InteractiveActionType { get; }
    Picture? Icon { get; }
    int TitleID { get; }
}
