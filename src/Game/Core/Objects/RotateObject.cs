namespace App.Core;

/// <summary>Turns its object all the time.</summary>
public sealed class RotateObject : Component
{
    public Vector3 axis = Vector3.UnitX;

    /// <summary>Degrees a second.</summary>
    public float rate;

    protected override void OnFrame()
    {
        if (rate != 0)
            Transform.Rotate(axis * (Time.Delta * rate));
    }
}
