namespace App.Weapons;

/// <summary>
/// What a touch of a swung weapon does to whom. Weapons differ in how hard they hit and in what happens to people afterwards.
/// </summary>
public abstract class Blade : Component
{
    /// <summary>Metres a second that street furniture gets, and metres from which on no blade fells it: lamps, trees.</summary>
    const float PropPush = 2.5f, TooTall = 2;

    /// <summary>Share of the full health below which a victim may end up crawling, and how often it does.</summary>
    const float WeakShare = 0.4f, CrawlChance = 0.5f;

    /// <summary>How far the pieces of a window fly.</summary>
    const float WindowForce = 2;

    /// <summary>Of one hit, on people and on vehicles.</summary>
    public float damage = 35, vehicleDamage = 10;

    /// <summary>Whoever sits in a vehicle takes this part of it only.</summary>
    public float hitReductionDriver = 5;

    /// <summary>The layers that it cuts.</summary>
    public int targetMask = 1 << Layers.Default | 1 << Layers.Impact | 1 << Layers.Enemy;

    /// <summary>On only during attacks.</summary>
    public Collider[] weaponMeshCollider = [];
    public AudioClip[] swingSounds = [];

    /// <summary>On people, and on vehicles and their parts.</summary>
    public AudioClip[] humanHitSounds = [], nonHumanHitSounds = [];

    protected AudioSource? AudioSource { get; private set; }

    /// <summary>Who answers for the damage.</summary>
    protected SceneObject? Owner { get; set; }

    protected MeleeWeaponController Holder { get; private set; } = null!;

    /// <summary>Each edge tells what it touches.</summary>
    protected abstract IEnumerable<MeleeWeaponTrigger> Edges { get; }

    /// <summary>It cuts whatever it touches now.</summary>
    protected virtual bool IsSharp => Holder.CanApplyHit;

    /// <summary>Chance that a hit knocks somebody out.</summary>
    protected virtual float KnockOutChance => 0;

    /// <summary>The kind of damage that a vehicle takes.</summary>
    protected virtual int VehicleDamageType => 0;

    /// <summary>Something has come into an edge.</summary>
    public void OnTrigger(Collider other, Collider weapon)
    {
        if ((targetMask & 1 << other.Object.Layer) == 0 || !IsSharp)
            return;
        if (other.Object.Tag == Tags.Breakable && other.TryFind(out IBreakableProp? prop)
            && (other.Bounds.Size.Y < TooTall || Bursts(prop)))
            prop.FlyFrom(Transform.Position, PropPush);
        Dent(other);
        if (BurstWindow(FragmentablePart.TryGetFragmentablePart(other)))
            PlayAnyOf(nonHumanHitSounds);

        var person = WhoIs.Resolve(other, WhoIs.Masks.AllHumans);
        if (!person.IsEmpty)
            HitPerson(person.GameObject!, weapon);
        else if (other.Object.Root.Layer == Layers.Enemy)
            HitPerson(other.Object.Root, KeyOf(other, weapon));
        else if (WhoIs.Resolve(other, WhoIs.Masks.AllVehicles) is { IsEmpty: false } vehicle)
            HitVehicle(vehicle, other, weapon);
    }

    protected override void OnCreated()
    {
        AudioSource = this.GetComponentSafe<AudioSource>();
        Holder = FindAbove<MeleeWeaponController>(includeInactive: true)!;
        foreach (var edge in Edges)
            edge._OnTriggerEnter += OnTrigger;
    }

    protected override void OnDestroyed()
    {
        foreach (var edge in Edges)
            edge._OnTriggerEnter -= OnTrigger;
    }

    /// <summary>By what a hit on somebody without a tag of his own is remembered, so that it counts once.</summary>
    protected virtual Collider KeyOf(Collider touched, Collider edge) => edge;

    protected virtual void Dent(Collider other) { }

    /// <summary>May take a limb off.</summary>
    protected virtual void Cut(Health victim) { }

    /// <summary>Nobody is blamed for whoever crawls already.</summary>
    protected virtual void Hurt(Health victim, float amount)
    {
        if (victim.Find<PlayerAnimatorHandler>().OrNull() is { Crawl: true })
            victim.ApplyDamage(amount, 0, null);
        else
            victim.ApplyDamage(amount, DamageTypes.Punch, Owner);
    }

    /// <summary>May bring somebody down who lives on.</summary>
    protected virtual void Fell(Health victim, PlayerAnimatorHandler person)
    {
        if (victim.GetCurrentHealth() < WeakShare && Chance.Value < CrawlChance)
            Holder.CrawlTarget(victim.Object);
        else if (Chance.Value < KnockOutChance)
            Holder.TryDoKOFall(person);
    }

    static bool Bursts(IBreakableProp prop) => prop is BreakableItem item && item.fragmentablePrefab.Exists();

    protected void PlaySwing() => PlayAnyOf(swingSounds);

    /// <param name="key">The hit counts once an attack for each of them.</param>
    /// <param name="reduction">Divides the damage.</param>
    void HitPerson(SceneObject target, Collider key, float reduction = 1)
    {
        if (Holder.IsTargetInTargetList(target, key) || !target.TryFind(out Health? victim))
            return;
        if (!victim.Dead())
        {
            Cut(victim);
            Holder.TryDoScream(victim);
            Hurt(victim, damage / reduction * (1 + Holder.Find<Agent>().GetAttributeValuePercentual(AttributeType.MeleeDamage)));
        }
        Holder.DoHitBaseEffect(target, key, AudioSource, humanHitSounds, displayBlood: true);
        if (!victim.Dead() && target.TryFind(out PlayerAnimatorHandler? person))
            Fell(victim, person);
    }

    void HitVehicle(WhoIsResult found, Collider other, Collider weapon)
    {
        var vehicle = found.GameObject!;
        if (other.Object.Tag == Tags.VehicleCollider)
            BurstWindow(other.Find<FragmentablePart>());
        // Whoever rides in the open is hit with it.
        if ((found.Compare(WhoIs.Masks.AllStreetVehicles) || vehicle.Find<MotorbikeControl>().Exists())
            && vehicle.FindBelow<Health>().OrNull() is { } open)
            HitPerson(open.Object, weapon, hitReductionDriver);
        if (Holder.IsTargetInTargetList(vehicle, weapon) || !vehicle.TryFind(out Health? health))
            return;
        health.ApplyDamage(vehicleDamage, VehicleDamageType, Owner);
        Holder.DoHitBaseEffect(vehicle, weapon, AudioSource, nonHumanHitSounds);
    }

    bool BurstWindow(FragmentablePart? window)
    {
        if (!window.Exists())
            return false;
        window.Explode(Transform.Position - window.Transform.Position, WindowForce);
        return true;
    }

    void PlayAnyOf(AudioClip[] clips)
    {
        if (clips.Length > 0)
            AudioSource.OrNull()?.PlayOneShot(clips.GetRandom());
    }
}
