namespace App.Showpieces;

/// <summary>Counts how often the particles of a system hit a target. Stands on either of the two.</summary>
public sealed class particleCollisionCount : Component
{
    public ParticleSystem? ps;
    public SceneObject? target;
    public Label? display;

    int hit;

    protected override void OnParticleCollision(ParticleCollision collision)
    {
        if (collision.System == ps && collision.Collider.Exists() && collision.Collider.Object == target)
            hit++;
    }

    protected override void OnFrame() => display.OrNull()?.text = $"{hit} HITS!";
}
