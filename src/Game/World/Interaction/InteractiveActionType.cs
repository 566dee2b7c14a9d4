namespace App.Interactives.Actions;

public enum InteractiveActionType
{
    UndefinedBySettings = -1,
    TestActionType = 0,
    ATMInteraction = 1,
}
