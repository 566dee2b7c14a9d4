/*
 * Holds one AnyGuiItem for each shared part, and screens name those they want in Show.
 * SharedGuiManager.Initialize switches off what GetAllItems returns, so a new part has to be added
 * both as a field and to that list if it is to start hidden. An item without a uiTransform has no
 * object to switch and only remembers its state.
 */
namespace App.GUI;

/// <summary>The parts of the HUD that the screens of a scene share.</summary>
public sealed class SharedGui : AbstractSharedGui
{
    public AnyGuiItem crimeMeterSnippet = new();
    public AnyGuiItem playerStatsSnippet = new();
    public AnyGuiItem playerLevelSnippet = new();
    public AnyGuiItem scoreSnippet = new();
    public AnyGuiItem leftJoystick = new();
    public AnyGuiItem weaponSnippet = new();
    public AnyGuiItem pauseButton = new();
    public AnyGuiItem vehicleControlButtons = new();
    public AnyGuiItem vehicleButton = new();
    public AnyGuiItem miniMap = new();
    public AnyGuiItem crosshair = new();
    public AnyGuiItem flyButton = new();
    public AnyGuiItem grenadeBarSnippet = new();
    public AnyGuiItem grenadeButton = new();
    public AnyGuiItem laserButton = new();
    public AnyGuiItem fastMissionSnippet = new();
    public AnyGuiItem questInfo = new();
    public AnyGuiItem interactButton = new();
    public AnyGuiItem playersGuideButton = new();
    /// <summary>
    /// Not in GetAllItems, so the manager doesn't switch it off at the start.
    /// </summary>
    public AnyGuiItem dogsReviveOverView = new();
    public AnyGuiItem interactiveMenuControl = new();
    public AnyGuiItem bossStatsSnippet = new();
    public AnyGuiItem optionsView = new();
    public AnyGuiItem oxygenSnippet = new();

    /// <summary>
    /// Only switches on; parts not named stay as they are. During a change of screens, a part that
    /// waits to be switched off is taken off the waiting list by this and stays in sight.
    /// </summary>
    public void Show(params ReadOnlySpan<AnyGuiItem> items)
    {
        foreach (var item in items)
            item.Active = true;
    }

    /// <summary>All but the overview of the dogs, which the game screen alone looks after.</summary>
    public override AbstractGuiItem[] GetAllItems() =>
    [
        crimeMeterSnippet, playerStatsSnippet, playerLevelSnippet, scoreSnippet, leftJoystick, weaponSnippet, pauseButton,
        vehicleControlButtons, vehicleButton, miniMap, crosshair, flyButton, grenadeBarSnippet, grenadeButton, laserButton,
        fastMissionSnippet, questInfo, interactButton, playersGuideButton, interactiveMenuControl, bossStatsSnippet,
        optionsView, oxygenSnippet,
    ];
}
