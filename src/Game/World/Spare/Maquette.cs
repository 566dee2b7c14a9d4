namespace App.Util;

/// <summary>Stands for something that takes its place when the scene begins.</summary>
public sealed class Maquette : Component
{
    public SceneObject? replacement;

    protected override void OnCreated()
    {
        if (!replacement.Exists())
        {
            Log.Warning("Replacement prefab is unassigned");
            return;
        }
        var real = replacement.Instantiate(Object.Parent);
        real.Transform.SetLocalPose(Transform.LocalPosition, Transform.LocalRotation);
        real.Transform.LocalScale = Transform.LocalScale;
        Object.Destroy();
    }
}
