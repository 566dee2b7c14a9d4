namespace App.Core;

/// <summary>Outlives the scenes. The first one stays the only one.</summary>
public sealed class DontDestroy : Component
{
    static DontDestroy? _instance;

    protected override void OnCreated()
    {
        if (_instance.Exists())
            Object.Destroy();
        else
            _instance = this;
        Object.KeepAcrossScenes();
    }
}
