namespace App.Util;

/// <summary>A plant that burns, bursts and is run over. What is left of it goes when nobody looks.</summary>
public sealed class DestroyableVegetation : BaseBehaviour
{
    /// <summary>Size to which it shrinks in fire or under a vehicle.</summary>
    public Vector3 scaleTo;

    /// <summary>Breaks into these pieces in fire and explosions; none: it only burns where it stands.</summary>
    public FragmentableObject? fragmentablePrefab;
    public bool scaleOnImpact;
    public AudioClip? impactSound;
    public bool scaleDuringBurn;

    /// <summary>Seconds.</summary>
    public float burnDuration = 5;
    public SceneObject? burnEffectPrefab;

    /// <summary>Seconds from the first flame to the second effect.</summary>
    public float transitionTime = 4;

    /// <summary>The second effect lasts until the fire goes out.</summary>
    public bool keepTransitionUntilEnd;
    public SceneObject? transitionEffectPrefab;
    public SceneObject? normalState;
    public SceneObject? burnedState;
    public AudioClip? ignitSound;

    /// <summary>Seconds that the remains stay at least; below 0 for good.</summary>
    public float minDestroyTime = 10;

    /// <summary>From the first flame or blow on.</summary>
    public bool IsRuined => false; // open

    public void Burn() { } // open

    /// <param name="upwardModifier">0 or less: as the pieces have it.</param>
    public void Explode(
        float explosionForce, Vector3 explosionPosition, float explosionRadius, float upwardModifier, bool isBurning) { } // open
}
