namespace App.Core;

/// <summary>Declares things that never move from now on, so that they are drawn together with their neighbours.</summary>
public sealed class StaticBatching : Component
{
    public SceneObject[] gos = [];

    protected override void OnCreated()
    {
        foreach (var renderer in gos.SelectMany(thing => thing.FindAllBelow<MeshRenderer>()))
            renderer.isStatic = true;
    }
}
