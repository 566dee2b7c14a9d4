namespace App.Player;

/// <summary>Exchanges the hero's body for a burnt one.</summary>
public sealed class PlayerExplosion : Component
{
    public SceneObject? notBurnedGO;
    public SceneObject? burnedGO;

    public void Explode()
    {
        notBurnedGO.SetActiveSafe(false);
        burnedGO.SetActiveSafe(true);
    }
}
