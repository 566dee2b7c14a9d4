namespace App.Showpieces;

/// <summary>Two fingers that close push the object along, and pull it back when they open.</summary>
public sealed class PinchMove2 : Component
{
    /// <summary>Metres for each pixel.</summary>
    public float sensitivityX, sensitivityY, sensitivityZ;

    protected override void OnFrame()
    {
        if (Input.Touches is [var touchZero, var touchOne])
            Transform.LocalPosition += Pinch.Closing(touchZero, touchOne) * new Vector3(sensitivityX, sensitivityY, sensitivityZ);
    }
}
