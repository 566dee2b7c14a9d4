namespace App.Weapons;

/// <summary>Two swords that take limbs off. They are always sharp.</summary>
public sealed class DoubleKatana : DoubleKnives
{
    public CutChances cuts = new();

    /// <summary>A hit counts as so many crimes.</summary>
    public int crimeMultiplier;

    /// <summary>Keeps itself in the hand, for those whom nobody drives.</summary>
    public bool forceManageMeleeController;

    CrimeManager? crimeManager;

    public DoubleKatana() => (gunName, gunType) = ("Double Katana", GunType.DoubleKatana);

    protected override bool IsSharp => true;

    protected override int VehicleDamageType => DamageTypes.Punch;

    protected override void OnCreated()
    {
        base.OnCreated();
        crimeManager = ServiceLocator.Get<CrimeManager>();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (forceManageMeleeController && Holder.Exists() && !Holder.Running())
            Holder.Run();
    }

    protected override void Dent(Collider other) { }

    protected override void Cut(Health victim) => cuts.CutLimb(victim, damage, Owner, isOneDraw: false);

    protected override void Hurt(Health victim, float amount)
    {
        victim.ApplyDamage(amount, DamageTypes.Punch, Owner);
        // The blow itself has been the first.
        for (var crime = 1; crime < crimeMultiplier; crime++)
            crimeManager.OrNull()?.MarkCrime(CrimeType.PunchPerson);
    }

    protected override void Fell(Health victim, PlayerAnimatorHandler person) => cuts.Fell(victim, person, damage, Holder);
}
