namespace App.Showpieces;

/// <summary>Like <see cref="PinchMove2"/>, with the outer two of three fingers.</summary>
public sealed class PinchMove3 : Component
{
    /// <summary>Metres for each pixel.</summary>
    public float sensitivityX, sensitivityY, sensitivityZ;

    protected override void OnFrame()
    {
        if (Input.Touches is [var touchZero, _, var touchTwo])
            Transform.LocalPosition += Pinch.Closing(touchZero, touchTwo) * new Vector3(sensitivityX, sensitivityY, sensitivityZ);
    }
}
