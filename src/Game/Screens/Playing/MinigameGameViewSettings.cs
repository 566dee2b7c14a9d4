/*
 * Fits the on-foot controls to a place by the switches set on this component. OnCreated finds the
 * buttons of GameView, files them by axis name in dict and then shows or hides them, in that
 * order, since Show looks only in dict. Powers are also switched at the player's ability manager,
 * in the first frame. GameViewController reads StickRocketEnabled for itself.
 */
using EasyButton = App.GUI.InputHandling.EasyButton;

namespace App.Minigames;

/// <summary>Takes those buttons off the screen, and from the keys, that make no sense in this place.</summary>
public sealed class MinigameGameViewSettings : Component
{
    /// <summary>
    /// Read when the component starts, so a later change of a switch doesn't reach the buttons.
    /// </summary>
    public bool AbilitiesEnabled = true;
    public bool AttackEnabled = true;
    public bool JumpEnabled = true;
    public bool AimEnabled = true;
    public bool StickRocketEnabled = true;
    public bool SprintEnabled = true;

    readonly Dictionary<string, EasyButton> dict = [];

    protected override void OnCreated()
    {
        // Inactive objects are searched as well, because the view may not be open yet when this
        // runs.
        var gameView = ServiceLocator.Get<ViewsManager>(showError: true).OrNull()?.FindBelow<GameView>(includeInactive: true);
        if (!gameView.Exists())
            return;
        LoadButtons(gameView);
        SetButtonVisibility();
    }

    /// <summary>Nor do powers go off by themselves where no button has one.</summary>
    protected override void OnFirstFrame() =>
        ServiceLocator.GetPlayerModel().Agent.OrNull()?.AbilityManager.OrNull()?.Enabled = AbilitiesEnabled;

    void LoadButtons(GameView gameView)
    {
        // If two buttons have the same axis name, the later one replaces the earlier, and only
        // that one is switched.
        foreach (var button in gameView.FindAllBelow<EasyButton>(includeInactive: true))
            dict[button.axisName] = button;
    }

    void SetButtonVisibility()
    {
        Show("Attack", AttackEnabled);
        Show("PrimaryAbility", AbilitiesEnabled);
        Show("SecondaryAbility", AbilitiesEnabled);
        Show("TertiaryAbility", AbilitiesEnabled);
        Show("Jump", JumpEnabled);
        Show("Aim", AimEnabled);
        Show("StickRocket", StickRocketEnabled);
        Show("Sprint", SprintEnabled);
    }

    void Show(string name, bool isVisible)
    {
        // A name without a button is passed over, so a view needn't have all of them.
        if (!dict.TryGetValue(name, out var button))
            return;
        // Only the button's own object is switched. Its parent stays active and would keep its
        // room in the row, so the parent's layout item is told to be ignored too.
        button.Object.Active = isVisible;
        // The other buttons close up.
        var place = button.Object.Parent.OrNull()?.Find<LayoutItem>();
        if (place.Exists())
            place.isIgnored = !isVisible;
    }
}
