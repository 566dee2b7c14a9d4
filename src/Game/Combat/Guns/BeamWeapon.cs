namespace App.Weapons;

/// <summary>
/// A ray that burns for as long as the trigger is held; what it hurts is up to the ray. It needs no ammunition: that is only kept because
/// every weapon is asked for it.
/// </summary>
public sealed class BeamWeapon : Component, IWeapon
{
    /// <summary>Seconds from the last pull of the trigger until it goes out: no gap between two frames.</summary>
    const float Afterglow = 0.1f;

    /// <summary>The name that players read.</summary>
    public string gunName = "";
    public int commonAmmoReserves = 10;
    public AudioClip? ActivatedSound, DeactivatedSound;
    public Transform? leftHandPosition;
    public SceneObject beam = null!;

    /// <summary>In metres.</summary>
    public float range;

    int ammo, ammoReserves;
    SceneObject? owner;
    float timer;
    AudioSource? audioSource;
    bool isActive;

    /// <summary>Never called: there are no single shots, and nothing to reload.</summary>
    Action? reloadCallback, shotCallback;

    public float Range => range;

    public SceneObject? Owner => owner;

    public SceneObject GetGameObject() => Object;

    public GunType GetGunType() => GunType.Beam;

    public bool IsAutomat() => true;

    public void FocusMissileOuterTo(Vector3 point) => Transform.LookAt(point);

    public void Shoot() => Attack();

    public Transform? GetLeftHandPosition() => leftHandPosition.OrNull() ?? Transform;

    public void RegisterOnShot(Action handler) => shotCallback += handler;

    public void UnregisterOnShot(Action handler) => shotCallback -= handler;

    public void RegisterOnReload(Action handler) => reloadCallback += handler;

    public void UnregisterOnReload(Action handler) => reloadCallback -= handler;

    public int GetAmmo() => ammo;

    public void SetAmmo(int ammo) => this.ammo = ammo;

    public void SetAmmoReserve(int reserve) => ammoReserves = reserve;

    public int GetAmmoReserve() => ammoReserves;

    public int GetAmmoCommonReserve() => commonAmmoReserves;

    public string GetGunName() => gunName;

    public bool Shooting() => timer > 0;

    public void SetOwner(SceneObject owner) => this.owner = owner;

    public void Attack()
    {
        timer = Afterglow;
        if (isActive)
            return;
        isActive = beam.Active = true;
        audioSource.OrNull()?.PlayOneShot(ActivatedSound);
        audioSource.OrNull()?.Play();
    }

    public void StopAttack()
    {
        isActive = beam.Active = false;
        audioSource.OrNull()?.Stop();
        audioSource.OrNull()?.PlayOneShot(DeactivatedSound);
    }

    protected override void OnCreated()
    {
        audioSource = Find<AudioSource>();
        beam.Active = false;
    }

    /// <summary>Put away while it burnt.</summary>
    protected override void OnDisabled()
    {
        timer = 0;
        isActive = beam.Active = false;
    }

    protected override void OnFrame()
    {
        if (timer <= 0)
            return;
        timer -= Time.Delta;
        if (timer <= 0)
            StopAttack();
    }
}
