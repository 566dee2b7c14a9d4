namespace App.AI;

/// <summary>A limb that lies about. It looks like that of whoever has lost it: his whole skin, drawn together but for this part.</summary>
public sealed class LostLimb : Component
{
    public SkinnedMeshRenderer skin = null!;

    public void TakeAfter(SceneObject person)
    {
        if (person.FindBelow<SkinnedMeshRenderer>(includeInactive: true).OrNull()?.mesh is { } mesh)
            skin.mesh = mesh;
        Transform.LocalScale = person.Transform.LocalScale;
    }
}
