/*
 * Holds references to optional buttons, views and lists, without logic of its own, so that other
 * code can reach them by field. The references may be null, and so may the entries of
 * clothesKindButtons, so check before use.
 */
namespace App.GUI.GuiGenerating;

/// <summary>The parts of the screens that not every edition has.</summary>
public sealed class CustomizableItems : Component
{
    public SceneObject? laserButton, ropeButton, ropeButtonSwim, flyButton, flyUpButton, flyDownButton;
    public SceneObject? dogAttackButton, dogShopButton, dogsReviveOverview;
    public SceneObject? primaryAbilityButton, secondaryAbilityButton, tertiaryAbilityButton;
    public SceneObject? characterSelectorView, clothesShopView, flyingView;
    public SceneObject? dogReviveView, dogShopView, dogRenameView, dogEquipView;
    public SceneObject? facebookButton, youtubeButton, moreGamesButton, hudRadar;
    public SceneObject?[] clothesKindButtons = [];
    public VerticalScrollViewControl? leftClothesScrollViewControl, rightClothesScrollViewControl;
}
