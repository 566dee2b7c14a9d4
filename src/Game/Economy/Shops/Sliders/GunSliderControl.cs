using App.Shop.Slider;

namespace App.Shop.GunSlider;

/// <summary>A row of things for sale. One of them is in front, and the camera follows it.</summary>
public class GunSliderControl : Component
{
    /// <summary>From the camera to the thing in front, in the frame of the slider.</summary>
    public Vector3 cameraOffset = new(0, 0, 1);

    /// <summary>Width of the picture, of its height, from which on the longest thing fits in; as it is, the longest gun.</summary>
    public float leastAspect = 0.85f;

    ShopSounds? shopSounds;
    AbstractShopItem[] items = [];

    public AbstractShopItem? FocusedItem { get; private set; }

    /// <summary>Where the camera stands for the thing in front.</summary>
    public Vector3 TargetCameraPosition =>
        FocusedItem.Exists() ? FocusedItem.Object.Parent!.Transform.Position - View : Transform.Position - View;

    public Quaternion TargetCameraRotation => Maths.LookRotation(View);

    /// <summary>From farther away in upright windows, where a rifle would reach beyond both sides.</summary>
    Vector3 View => Vector3.Transform(cameraOffset, Transform.Rotation)
        * MathF.Max(1, leastAspect / (Camera.Main.OrNull()?.Aspect ?? leastAspect));

    /// <summary>A screen opens, at the first thing unless it was only covered by another.</summary>
    public void Run()
    {
        if (FocusedItem.OrNull() is not { Focused: true })
            Focus(items.FirstOrDefault());
        SendFocused();
    }

    public void Stop()
    {
        if (FocusedItem.Exists())
            FocusedItem.Focused = false;
    }

    /// <summary>After the last one comes the first.</summary>
    public void MoveRight() => Move(1, otherwise: 0);

    public void MoveLeft() => Move(-1, otherwise: items.Length - 1);

    protected override void OnCreated()
    {
        shopSounds = ServiceLocator.Get<ShopSounds>();
        items = [.. FindAllBelow<AbstractShopItem>()];
        FocusedItem = items.FirstOrDefault();
    }

    void Move(int step, int otherwise)
    {
        shopSounds.OrNull()?.PlayClickSound();
        if (items.Length == 0)
            return;
        var current = Array.FindIndex(items, item => item.Focused);
        Stop();
        Focus(items[current < 0 ? otherwise : (current + step + items.Length) % items.Length]);
        SendFocused();
    }

    void Focus(AbstractShopItem? item)
    {
        FocusedItem = item;
        if (item.Exists())
            item.Focused = true;
    }

    void SendFocused() => ServiceLocator.SendMessage(MessageID.Shop.ItemFocused, this);
}
