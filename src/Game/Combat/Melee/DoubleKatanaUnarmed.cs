/// <summary>The katanas of a hero who fights with them when he has chosen no weapon. They cut while a katana movement plays.</summary>
public sealed class DoubleKatanaUnarmed : Blade
{
    /// <summary>Part of the names of the movements in which they cut.</summary>
    const string KatanaClips = "DoubleKatana";

    /// <summary>How he stands with them in his hands.</summary>
    const float KatanaIdle = 2;

    static readonly NameHash walkTree = "WalkTree";

    public CutChances cuts = new();
    public Transform? weaponModelLeftHand;
    public MeleeWeaponTrigger[] weaponCollider = [];

    PlayerAnimatorHandler animatorHandler = null!;
    AnimationClip? readClip;
    bool isKatanaClip;

    public DoubleKatanaUnarmed() => damage = 30;

    protected override IEnumerable<MeleeWeaponTrigger> Edges => weaponCollider;

    /// <summary>The blades are switched off where they must not cut.</summary>
    protected override bool IsSharp => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        Owner = Object.Root;
        animatorHandler = Owner.GetComponentSafe<PlayerAnimatorHandler>()!;
    }

    protected override void OnFrame()
    {
        KeepSecondBlade();
        animatorHandler.IdleBlend = animatorHandler.Animator.GetFloat(walkTree) == 1 ? KatanaIdle : 0;
        var isCutting = PlaysKatanaClip();
        if (isCutting && weaponMeshCollider is [.., { Enabled: false }])
            PlaySwing();
        foreach (var blade in weaponMeshCollider)
            blade.Enabled = isCutting;
        if (!isCutting)
            Holder.ResetTargetList();
    }

    protected override void Cut(Health victim) => cuts.CutLimb(victim, damage, Owner, isOneDraw: true);

    protected override void Fell(Health victim, PlayerAnimatorHandler person) => cuts.Fell(victim, person, damage, Holder);

    void KeepSecondBlade()
    {
        if (!weaponModelLeftHand.Exists())
            return;
        if (weaponModelLeftHand.Object.Parent == Object)
            SecondBlade.PutIntoHand(weaponModelLeftHand, Owner, SecondBlade.SlotName, Object);
        weaponModelLeftHand.Object.Active = true;
    }

    bool PlaysKatanaClip()
    {
        var clip = animatorHandler.Animator.GetClip();
        if (clip != readClip)
            (readClip, isKatanaClip) = (clip, clip?.Name.Contains(KatanaClips, StringComparison.Ordinal) == true);
        return isKatanaClip && !animatorHandler.Animator.IsInTransition();
    }
}
