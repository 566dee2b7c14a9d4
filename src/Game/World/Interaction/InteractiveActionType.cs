namespace App.Interactives.Actions;

/// <summary>What a key would do here.</summary>
public enum InteractiveActionType
{
    UndefinedBySettings = -1,
    TestActionType = 0,
    ATMInteraction = 1,
}
