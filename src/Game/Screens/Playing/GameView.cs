/*
 * Turns variables about the hero's situation into buttons that are there or not.
 * GameViewController writes the variables, and OnRefresh reads them and sets the buttons, so the
 * view decides only how conditions combine. Part of the widgets are its own and may be missing,
 * which is why they go through SetActiveSafe; the others belong to shared. OnShow sets up the
 * fixed parts of the HUD, and what changes during play is left to OnRefresh and its two helpers.
 */
namespace App.GUI;

/// <summary>On foot in the city: shows what one can do now.</summary>
public class GameView : BaseView
{
    public readonly BoolVar playerClimbing = new(), playerPullingToRope = new();
    public readonly BoolVar closeToVehicle = new(), closeToShop = new(), closeToGarage = new();

    /// <summary>To the shop or the garage that he is close to as well.</summary>
    public readonly BoolVar prefersVehicle = new();

    public readonly BoolVar zoomableGunEquiped = new(), canStickRocket = new(), canLaunchRockets = new();
    public readonly IntVar rocketCount = new();
    public readonly BoolVar showFindTankTip = new(), canInteract = new(), canDogAttack = new();
    public readonly BoolVar isPlayrsGuideAvailable = new(), isDogsReviveOverviewAvailble = new();
    public readonly BoolVar isPrimaryAbilitySet = new(), isSecondaryAbilitySet = new(), isTertiaryAbilitySet = new();
    public readonly ObjectVar<Picture> primaryAbilityIcon = new(), secondaryAbilityIcon = new(), tertiaryAbilityIcon = new();
    public readonly BoolVar isBossSnippetAvaiable = new();
    public readonly ObjectVar<Picture> interactionIcon = new();

    public SceneObject? attackButton, jumpButton, sprintButton, shopButton, garageButton, aimButton;
    public SceneObject? stickRocketButton, launchRocketsButton, dogAttackButton;
    public Label? rocketCountLabel;
    public SceneObject? findTankLabel;
    public SceneObject? primaryAbilityButton, secondaryAbilityButton, tertiaryAbilityButton;

    public override PanelType GetViewType() => PanelType.Game;

    public override bool IsGameplayView() => true;

    protected override void OnShow(bool resume)
    {
        shared.Show(shared.scoreSnippet, shared.playerStatsSnippet, shared.crimeMeterSnippet, shared.pauseButton,
            shared.weaponSnippet, shared.miniMap, shared.crosshair, shared.fastMissionSnippet, shared.flyButton,
            shared.playerLevelSnippet, shared.oxygenSnippet, shared.questInfo);
        // These depend on variables, so they start hidden, and OnRefresh shows them again where
        // their conditions hold.
        shared.interactButton.Active = shared.playersGuideButton.Active = shared.dogsReviveOverView.Active = false;
    }

    protected override void OnRefresh(bool force)
    {
        var isOnRope = playerPullingToRope.Value;
        // Climbing and the rope both take the hands, but only the rope takes jumping and walking
        // too. A climbing hero loses attack and sprint and keeps the jump button and the joystick;
        // on the rope those two go as well.
        RefreshActions(handsFree: !playerClimbing.Value && !isOnRope, isOnRope);
        RefreshAbility(primaryAbilityButton, isPrimaryAbilitySet, primaryAbilityIcon);
        RefreshAbility(secondaryAbilityButton, isSecondaryAbilitySet, secondaryAbilityIcon);
        RefreshAbility(tertiaryAbilityButton, isTertiaryAbilitySet, tertiaryAbilityIcon);
        findTankLabel.SetActiveSafe(showFindTankTip.Value);
        shared.playersGuideButton.Active = isPlayrsGuideAvailable.Value;
        shared.dogsReviveOverView.Active = isDogsReviveOverviewAvailble.Value;
        shared.bossStatsSnippet.Active = isBossSnippetAvaiable.Value;
        shared.interactButton.Active = canInteract.Value;
        // The picture is replaced only when the icon variable is dirty, and a null icon clears it.
        if (VarIsDirty(interactionIcon) && shared.interactButton.GetSnippet<Image>().OrNull() is { } image)
            image.picture = interactionIcon.Value?.Rimmed;
    }

    void RefreshActions(bool handsFree, bool isOnRope)
    {
        // One key does it all, so one button is there.
        shared.vehicleButton.Active = handsFree && prefersVehicle.Value && !canInteract.Value;
        attackButton.SetActiveSafe(handsFree);
        sprintButton.SetActiveSafe(handsFree);
        jumpButton.SetActiveSafe(!isOnRope);
        shared.laserButton.Active = handsFree;
        // Shares prefersVehicle with the vehicle button, with the opposite sign. Beside a car and
        // in a shop at once, true hides this button and false hides the vehicle's, so the two are
        // never offered together. The garage follows the same rule.
        shopButton.SetActiveSafe(handsFree && closeToShop.Value && !prefersVehicle.Value);
        garageButton.SetActiveSafe(handsFree && closeToGarage.Value && !prefersVehicle.Value);
        aimButton.SetActiveSafe(handsFree && zoomableGunEquiped.Value);
        // The rocket and dog buttons don't ask for free hands; their variables alone decide.
        stickRocketButton.SetActiveSafe(canStickRocket.Value);
        launchRocketsButton.SetActiveSafe(canLaunchRockets.Value);
        dogAttackButton.SetActiveSafe(canDogAttack.Value);
        // The text is made anew only for a changed number, which spares a new string at every
        // refresh.
        if (rocketCountLabel.Exists() && VarIsDirty(rocketCount))
            rocketCountLabel.text = rocketCount.Value.ToString();
        shared.leftJoystick.Active = !isOnRope;
        shared.grenadeButton.Active = shared.grenadeBarSnippet.Active = handsFree;
    }

    void RefreshAbility(SceneObject? button, BoolVar isSet, ObjectVar<Picture> icon)
    {
        // A place without a button is left out, icon and all.
        if (!button.Exists())
            return;
        // The search includes inactive objects, because the button may still be hidden here: it
        // gets its picture first and is shown after that.
        if (VarIsDirty(icon) && button.FindBelow<AbilityPicture>(includeInactive: true).OrNull() is { } picture)
            picture.Show(icon.Value);
        button.Active = isSet.Value;
    }
}
