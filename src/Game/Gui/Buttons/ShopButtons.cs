/*
 * Names the messages sent by the buttons that open shops and by those used within them. MvcApp
 * opens screens for the clothes, gun, dog and character selector buttons, while the others need a
 * listener elsewhere. Only the clothes kind and colour buttons send a parameter, and only the dog
 * shop button does something before sending.
 */
namespace App.GUI.Buttons;

using static MessageID.InputSignal;

/// <summary>
/// Which screen this leads to depends on MvcApp.characterSelectorType.
/// </summary>
public sealed class ClothesShopButton : AbstractMessageButton
{
    protected override string GetMessageId() => ClothesShopClicked;
}

public sealed class GunShopButton : AbstractMessageButton
{
    protected override string GetMessageId() => GunShopClicked;
}

/// <summary>The camera turns to the dogs before their shop opens.</summary>
public sealed class DogShopButton : AbstractMessageButton
{
    CameraManager? cameraManager;

    protected override void OnCreated() => cameraManager = ServiceLocator.Get<CameraManager>();

    protected override string GetMessageId() => DogShopClicked;

    protected override void OnPointerClick_Internal()
    {
        // Without a camera manager the turn is skipped, but the message is still sent.
        cameraManager.OrNull()?.SetDogShopCamera();
        base.OnPointerClick_Internal();
    }
}

public sealed class CharacterSelectorButton : AbstractMessageButton
{
    protected override string GetMessageId() => CharacterSelectorClicked;
}

public sealed class SelectCharacterButton : AbstractMessageButton
{
    protected override string GetMessageId() => SelectCharacterClicked;
}

/// <summary>
/// Carries no item, so whoever listens must know which one is on show.
/// </summary>
public sealed class BuyShopItemButton : AbstractMessageButton
{
    protected override string GetMessageId() => ShopBuyClicked;
}

public sealed class ShopLeftButton : AbstractMessageButton
{
    protected override string GetMessageId() => ShopLeftClicked;
}

public sealed class ShopRightButton : AbstractMessageButton
{
    protected override string GetMessageId() => ShopRightClicked;
}

public sealed class ClothesKindButton : AbstractMessageButton
{
    public ClothesKind clothesKind;

    /// <summary>Shows that this kind is the one on show.</summary>
    public SceneObject? light;

    public void SetClothesKind(ClothesKind kind) => clothesKind = kind;

    public ClothesKind GetClothesKind() => clothesKind;

    protected override string GetMessageId() => ClothesKindClicked;

    /// <summary>
    /// Read at the moment of the click, so a kind set through SetClothesKind counts from the next
    /// click on.
    /// </summary>
    protected override object GetParam() => clothesKind;
}

public sealed class PlayerColorButton : AbstractMessageButton
{
    public int colorIndex;

    /// <summary>Shows that the hero wears this colour.</summary>
    public SceneObject? light;

    protected override string GetMessageId() => PlayerColorClicked;

    /// <summary>
    /// Sent as a boxed int; the index is not checked against any range here.
    /// </summary>
    protected override object GetParam() => colorIndex;
}
