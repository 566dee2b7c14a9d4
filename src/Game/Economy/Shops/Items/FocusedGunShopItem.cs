using App.Shop.Slider;

namespace App.Shop.GunSlider;

/// <summary>Brings the thing on show forward while it is looked at.</summary>
public sealed class FocusedGunShopItem : Component
{
    const float Near = 0.001f;

    /// <summary>Against the way forward, in the frame of what it hangs on.</summary>
    public Vector3 focusOffset;

    /// <summary>Metres a second.</summary>
    public float speed = 1;

    AbstractShopItem? item;
    Vector3 initialPosition;

    protected override void OnCreated()
    {
        item = this.GetComponentSafe<AbstractShopItem>();
        initialPosition = Transform.Position;
    }

    protected override void OnFrame()
    {
        var place = item.OrNull() is { Focused: true }
            ? initialPosition - Vector3.Transform(focusOffset, Object.Parent!.Transform.Rotation) : initialPosition;
        if (Vector3.DistanceSquared(Transform.Position, place) > Near * Near)
            Transform.Position = Maths.MoveTowards(Transform.Position, place, speed * Time.Delta);
    }
}
