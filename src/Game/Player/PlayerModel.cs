/*
 * Holds the current hero and his parts, filled together by SetPlayer, so that readers need no
 * lookups of their own. A root model owns a second model that is not a root: on an exchange
 * SetPlayer first puts the old hero there, then reads the new one, then raises OnSwitch. Parts are
 * looked up once per SetPlayer, so a component that the hero gains later is not seen before the
 * next call.
 */
namespace App.Player;

/// <summary>Where the rest of the game finds the hero and his components, also after the hero was exchanged.</summary>
public sealed class PlayerModel
{
    /// <summary>
    /// Null in a model that is not a root, which ends the nesting after one level.
    /// </summary>
    readonly PlayerModel? previousModel;

    /// <summary>A root model also keeps the hero that was replaced last.</summary>
    public PlayerModel(SceneObject? hero, bool isRoot)
    {
        previousModel = isRoot ? new PlayerModel(null, isRoot: false) : null;
        if (hero.Exists())
            SetPlayer(hero);
    }

    /// <summary>There is a new hero; the argument holds the one before, if any.</summary>
    public event Action<PlayerModel?>? OnSwitch;

    /// <summary>
    /// Null until SetPlayer has run, as in the inner model before the first exchange.
    /// </summary>
    public SceneObject? HeroObject { get; private set; }
    public Transform? Transform { get; private set; }
    public Transform? PelvisTransform { get; private set; }
    public Body? Rigidbody { get; private set; }
    public PlayerAgent? Agent { get; private set; }

    // His state
    public Health? Health { get; private set; }
    public Armor? Armor { get; private set; }
    public EnergyScript? EnergyScript { get; private set; }
    public RagdollHelper? RagdollHelper { get; private set; }
    public PlayerMonitor? PlayerMonitor { get; private set; }

    /// <summary>Neither dead nor thrown down.</summary>
    public bool IsUp => Health.OrNull()?.Dead() != true && RagdollHelper.OrNull()?.Ragdolled != true;

    // How he moves
    public PlayerController? PlayerController { get; private set; }
    public PlayerAnimatorHandler? PlayerAnimatorHandler { get; private set; }
    public CharacterModesHandler? CharacterModesHandler { get; private set; }
    public SwimController? SwimController { get; private set; }
    public GlideController? GlideController { get; private set; }
    public RopeController? RopeController { get; private set; }
    public ClimbController? ClimbController { get; private set; }

    // How he fights
    public WeaponInventory? WeaponInventory { get; private set; }
    public AdvancedFightController? FightController { get; private set; }
    public ShotController? ShotController { get; private set; }
    public MeleeWeaponController? meleeWeaponController { get; private set; }
    public GrenadeThrowController? GrenadeThrowController { get; private set; }
    public AimingController? AimingController { get; private set; }
    public StickyRocketController? StickyRocketController { get; private set; }

    // What he wears and collects
    public ClothesManagerBase? ClothesManager { get; private set; }
    public FittingRoom? FittingRoom { get; private set; }
    public PlayerColorManager? ColorManager { get; private set; }
    public ItemsCollector? ItemsCollector { get; private set; }

    /// <summary>
    /// If heroes A, B and C are set in turn on a root model, and each still exists when replaced,
    /// OnSwitch gets null, then a model of A, then one of B.
    /// </summary>
    public void SetPlayer(SceneObject hero)
    {
        PlayerModel? previous = null;
        if (previousModel is not null && HeroObject.Exists())
        {
            // Must come before HeroObject is overwritten. The same inner model is refilled at each
            // exchange, so a subscriber that keeps it will later find another hero in it.
            previousModel.SetPlayer(HeroObject);
            previous = previousModel;
        }
        HeroObject = hero;
        Transform = hero.Transform;
        FindParts(hero);
        // Comes last, so that subscribers already find the new hero and his parts here.
        OnSwitch?.Invoke(previous);
    }

    /// <summary>While he chooses in a shop he obeys no key, and nobody hurts him.</summary>
    public void SetShopping(bool isShopping)
    {
        // CharacterModesHandler reads this flag: without control an idle hero is reported as
        // Uncontrolled, and CanBegin refuses him. If the hero has no such part, nothing is set.
        PlayerController.OrNull()?.controlled = !isShopping;
        Health.OrNull()?.IsSafe = isShopping;
    }

    /// <summary>Not everybody who plays the hero has all of them.</summary>
    void FindParts(SceneObject hero)
    {
        // The hips are reached through the Animator, so without one there is no pelvis either.
        PelvisTransform = hero.Find<Animator>().OrNull()?.GetBone(HumanBone.Hips);
        // Assigned even when the new hero lacks the part, so that none of the former hero's parts
        // lingers.
        Rigidbody = hero.Find<Body>();
        Agent = hero.Find<PlayerAgent>();

        Health = hero.Find<Health>();
        Armor = hero.Find<Armor>();
        EnergyScript = hero.Find<EnergyScript>();
        RagdollHelper = hero.Find<RagdollHelper>();
        PlayerMonitor = hero.Find<PlayerMonitor>();

        PlayerController = hero.Find<PlayerController>();
        PlayerAnimatorHandler = hero.Find<PlayerAnimatorHandler>();
        CharacterModesHandler = hero.Find<CharacterModesHandler>();
        SwimController = hero.Find<SwimController>();
        GlideController = hero.Find<GlideController>();
        RopeController = hero.Find<RopeController>();
        ClimbController = hero.Find<ClimbController>();

        WeaponInventory = hero.Find<WeaponInventory>();
        FightController = hero.Find<AdvancedFightController>();
        ShotController = hero.Find<ShotController>();
        meleeWeaponController = hero.Find<MeleeWeaponController>();
        GrenadeThrowController = hero.Find<GrenadeThrowController>();
        AimingController = hero.Find<AimingController>();
        StickyRocketController = hero.Find<StickyRocketController>();

        // Each part needs its lookup in this method; a property without one would stay null for
        // every hero.
        ClothesManager = hero.Find<ClothesManagerBase>();
        FittingRoom = hero.Find<FittingRoom>();
        ColorManager = hero.Find<PlayerColorManager>();
        ItemsCollector = hero.Find<ItemsCollector>();
    }
}
