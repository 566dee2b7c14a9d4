namespace App.Core;

/// <summary>Lets the models beside it get simpler farther away, or nearer by.</summary>
public sealed class LODGroupOverride : Component
{
    public float lodSize = 1;

    public void OnStart()
    {
        if (TryFind(out LodGroup? group))
            group.size = lodSize;
    }
}
