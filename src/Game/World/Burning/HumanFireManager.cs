namespace App.Player.SkeletonEffect;

/// <summary>What fire, acid and electricity do to a person.</summary>
public sealed class HumanFireManager : Component, IResetable
{
    public bool useSmallFireEffect;
    public AudioClipsAsset? yellClips;
    public AudioSource? audioSource;

    /// <summary>The body that the effect is laid over, and the one that the hero can have instead.</summary>
    public SceneObject? mesh, mesh2;

    /// <summary>The body without its skin.</summary>
    public SceneObject? muscle;

    /// <summary>Hidden when that body shows.</summary>
    public SceneObject[] meshLods = [];

    /// <summary>Seconds until that body shows.</summary>
    public float effectDellayTime = 2;

    public bool IsBurning => false; // open

    public bool IsBurningByAcid => false; // open

    public bool IsElectrified => false; // open

    /// <summary>Warms the person; at 1 he is on fire.</summary>
    public void Heat(float amount, SceneObject? agressor) { } // open

    public void StartFire(SceneObject? agressor, bool acidType) { } // open

    public void StartElectricity(SceneObject? agressor, float damage) { } // open

    public void StopFire() { } // open

    public void StopElectricity() { } // open

    public AudioClip[] GetYellClips() => []; // open

    public void ResetStates() { } // open
}
