namespace App.Interactives.Actions;

/// <summary>One thing that can be done with an object, as a menu would list it.</summary>
public sealed class InteractiveActionData(string actionID, InteractiveActionType interactiveActionType, Picture? icon, int titleID)
{
    public InteractiveActionData(string parentID, IInteractiveActionItemSettings settings)
        : this(GetID(parentID, settings.ActionID), settings.InteractiveActionType, settings.Icon, settings.TitleID) { }

    public string ActionID { get; set; } = actionID;

    public InteractiveActionType InteractiveActionType { get; set; } = interactiveActionType;

    public Picture? Icon { get; set; } = icon;

    public int TitleID { get; set; } = titleID;

    public static string GetID(string parentID, string actionID) => $"{parentID}.{actionID}";
}
