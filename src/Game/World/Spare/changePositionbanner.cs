namespace App.Scenery;

/// <summary>A board that turns to whoever looks, and can be sent somewhere else.</summary>
public sealed class changePositionbanner : Component
{
    public Camera? MainCam;

    protected override void OnFirstFrame() => MainCam = ServiceLocator.GetCamera();

    protected override void OnFrame()
    {
        if (MainCam.Exists())
            Transform.LookAt(MainCam.Transform.Position with { Y = Transform.Position.Y });
    }

    public void setPosEvent(Transform place) => Transform.Position = place.Position;
}
