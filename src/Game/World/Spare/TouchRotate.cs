namespace App.Showpieces;

/// <summary>One finger turns the object, the more the farther it is from the corner of the screen.</summary>
public sealed class TouchRotate : Component
{
    /// <summary>Degrees for each pixel.</summary>
    public float sensitivityX, sensitivityY, sensitivityZ;

    protected override void OnFrame()
    {
        if (Input.Touches is not [var touchZero])
            return;
        var before = (touchZero.Position - touchZero.Movement).Length();
        Transform.LocalEulerAngles += before * new Vector3(sensitivityX, sensitivityY, sensitivityZ);
    }
}
