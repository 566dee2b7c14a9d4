namespace App.Showpieces;

/// <summary>Three fingers lift the object, faster while they close.</summary>
public sealed class PinchVerticalTranslation : Component
{
    /// <summary>Metres for each pixel.</summary>
    public float sensitivity = 0.5f;

    /// <summary>Metres a frame.</summary>
    const float Least = 1.2f, Most = 8;

    protected override void OnFrame()
    {
        if (Input.Touches is [var touchZero, _, var touchTwo])
            Transform.Position += Vector3.UnitY * Math.Clamp(Pinch.Closing(touchZero, touchTwo) * sensitivity, Least, Most);
    }
}
