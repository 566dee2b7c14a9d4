namespace App.Util;

/// <summary>Puts somebody who was set down beside the walkable ground onto it, and lets him walk.</summary>
public sealed class RelocateAgent : Component
{
    const float FarthestGround = 100;

    protected override void OnEnabled()
    {
        if (!NavigationMesh.SamplePosition(Transform.Position, FarthestGround, out var ground))
            return;
        Transform.Position = ground.Position;
        Find<NavigationAgent>().OrNull()?.Enabled = true;
    }
}
