namespace App.GUI.GuiGenerating;

/// <summary>What the screens of an edition have, and what some of their buttons look like. Read while they are put together.</summary>
public sealed class GuiConfig : Asset
{
    public bool hasLaser, canFly, hasRope, hasDogs;
    public bool hasPrimaryAbility, hasSecondaryAbility, hasTertiaryAbility;
    public bool hasClothesShopScrollView;
    public CharacterSelectorType characterSelectorType;

    /// <summary>On the left and on the right side of the clothes shop, and the one shown first.</summary>
    public ClothesKind[] leftClothesKinds = [], rightClothesKinds = [];
    public ClothesKind defultClothesKind;

    public ButtonConfig laserButton = new(), flyButton = new(), flyUpButton = new(), flyDownButton = new();
    public ButtonConfig primaryAbilityButton = new(), secondaryAbilityButton = new(), tertiaryAbilityButton = new();

    public MenuConfig Menu = new();
}

public sealed class GuiConfigs : Asset
{
    public GuiConfig[] configs = [];
}

public sealed class ButtonConfig
{
    public bool overrideDefaultSprite;
    public Picture? defaultSprite;
    public bool overrideRotation;

    /// <summary>Degrees.</summary>
    public float rotation;
}

public sealed class MenuConfig
{
    public bool hasFacebook, hasYouTube, hasMoreGames;
}
