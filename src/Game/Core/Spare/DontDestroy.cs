namespace App.Core;

/// <summary>Outlives the scenes. The first one stays the only one.</summary>
public sealed class DontDestroy : Component
{
    static readonly Kept<DontDestroy?> instance = new(() => null);

    protected override void OnCreated()
    {
        if (instance.Value.Exists())
            Object.Destroy();
        else
            instance.Value = this;
        Object.KeepAcrossScenes();
    }
}
