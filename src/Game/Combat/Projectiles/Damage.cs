namespace App.Weapons;

/// <summary>A projectile that hurts what it touches, or explodes.</summary>
public sealed class Damage : DamageBase
{
    public ProjectileImpactScheme? impactScheme;
    public bool Explosive;
    public float ExplosionRadius = 20;
    public float ExplosionForce = 1000;

    /// <summary>Metres a second given to a body that is thrown.</summary>
    public float RagdollExplosionForce = 50;

    /// <summary>Tags of what is pushed harder, by <see cref="multiplier"/>.</summary>
    public List<string> tagsForMultiplier = [];
    public float multiplier = 5;

    /// <summary>Goes off when it touches something.</summary>
    public bool HitedActive = true;

    /// <summary>Seconds after which it goes off by itself.</summary>
    public float TimeActive;
    public SceneObject? waterSplashEffect;
    public float waterSplashMinScale = 0.5f, waterSplashMaxScale = 8;

    /// <summary>Size of the splash for each metre of depth.</summary>
    public float waterSplashScaleCoeficient = 0.2f;

    public void Active(SceneObject? effect) { } // open
}
