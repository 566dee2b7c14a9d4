/*
 * Lets MechController drive a jetpack or a roller in the same way: its public calls lead to hooks
 * that subclasses override, with sounds added on switching. Initialize must come first, since Mech
 * is null until then. While IsActive is true, the mech's Walk sends Move and Turn here instead of
 * walking.
 */
namespace App.Vehicles;

/// <summary>What a mech can do beside walking. While it is active it decides how the mech moves.</summary>
public abstract class MechTechnology : Component
{
    /// <summary>Metres a second.</summary>
    public float m_MaxForwardSpeed = 10;
    public AudioClip? activationSound, deactivationSound;

    AudioSource? audioSource;

    /// <summary>
    /// ToggleTechnology activates on true and deactivates on false. MechJetpack is also true while
    /// landing, so a toggle in mid-fall flies on.
    /// </summary>
    public virtual bool CanActivate => true;

    public virtual bool CanMove => true;

    public virtual bool IsActive => false;

    public virtual bool IsFlying => false;

    public virtual bool CanFly => false;

    protected bool IsInitialized { get; private set; }

    protected MechController Mech { get; private set; } = null!;

    protected Animator? Animator => Mech.Animator;

    public void Initialize(MechController mech)
    {
        Mech = mech;
        audioSource = mech.Sounds.OrNull()?.Effects;
        OnInitialize();
        // Set last: MechJetpack's physics step waits for it, as its body is set in OnInitialize.
        IsInitialized = true;
    }

    public void Activate()
    {
        // CanActivate is not checked here; ToggleTechnology does so beforehand.
        OnActivate();
        PlayOneShot(activationSound);
    }

    public void Deactivate()
    {
        OnDeactivate();
        PlayOneShot(deactivationSound);
    }

    public void Move(float sideways, float forward) => OnMove(sideways, forward);

    /// <param name="turn">Degrees.</param>
    public void Turn(float turn) => OnTurn(turn);

    public void MoveUp() => OnMoveUp();

    public void MoveDown() => OnMoveDown();

    public bool IsAbilitySupported(Ability? ability) => OnIsAbilitySupported(ability);

    protected virtual void OnInitialize() { }

    protected virtual void OnActivate() { }

    protected virtual void OnDeactivate() { }

    protected virtual void OnMove(float sideways, float forward) { }

    protected virtual void OnTurn(float turn) { }

    protected virtual void OnMoveUp() { }

    protected virtual void OnMoveDown() { }

    protected virtual bool OnIsAbilitySupported(Ability? ability) => true;

    protected void PlayOneShot(AudioClip? clip) => audioSource.OrNull()?.PlayOneShot(clip);
}
