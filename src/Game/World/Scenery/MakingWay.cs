namespace App.Scenery;

/// <summary>Shrinks away before a camera that comes close, so that it never covers the view.</summary>
public sealed class MakingWay : Component
{
    /// <summary>Metres between the camera and the thing at which it is gone, and from which on it has its full size.</summary>
    public float gone = 7, whole = 11;

    protected override void OnLateFrame()
    {
        if (ServiceLocator.GetCamera().OrNull() is { } camera)
            Transform.LocalScale = new(Maths.SmoothStep(
                Maths.InverseLerp(gone, whole, Maths.Flat(camera.Transform.Position - Transform.Position).Length())));
    }
}
