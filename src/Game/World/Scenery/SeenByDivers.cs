namespace App.Scenery;

/// <summary>Lies deep in the sea: it is only there for an eye under water, or in a tunnel of glass.</summary>
[CreationOrder(WakeOrder.Cameras + 1)]
public sealed class SeenByDivers : Component
{
    public SceneObject? things;

    protected override void OnCreated() => things.SetActiveSafe(false);

    protected override void OnLateFrame()
    {
        var eye = Camera.Main.Exists() ? Camera.Main.Transform.Position : Vector3.Zero;
        things.SetActiveSafe(WaterManager.IsInsideWater(eye) || WaterManager.IsInsideUnderwaterBlocker(eye));
    }
}
