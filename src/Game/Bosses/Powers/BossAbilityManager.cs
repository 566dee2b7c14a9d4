/*
 * Makes the abilities of a boss from his definitions and activates them by id at scattered spots
 * round a target. Each is kept in one flat list, for updates, shields and death, and those he
 * loads are also kept by id, for activation. The agent must be initialised before loading, which
 * needs the owner and the holders found then. The frame loop updates abilities while his health
 * lasts, and its death event tells them all that he died.
 */
namespace App.Bosses;

/// <summary>The powers of a boss: made once, used as often as his magic asks for them.</summary>
public sealed class BossAbilityManager : AgentComponent, IDamageBlocker
{
    readonly List<Ability> actives = [];
    readonly List<AbilityHolder> holders = new(3);
    readonly Dictionary<string, List<Ability>> allAbilities = [];
    Health? ownerHealth;
    Boss owner = null!;

    public List<Ability> ActiveAbilities => actives;

    /// <summary>A power holds the boss where he is.</summary>
    public bool IsMovementBlocked
    {
        get
        {
            // Only the first of each id is asked; the others share its settings and are activated
            // together with it.
            foreach (var abilities in allAbilities.Values)
                if (abilities.Count > 0 && abilities[0].IsRunning && abilities[0].Settings.isMovementBlocked)
                    return true;
            return false;
        }
    }

    protected override void OnInitialize(Agent agent)
    {
        owner = (Boss)agent;
        // When initialised again, it leaves the former health first, or one death would be
        // reported twice.
        if (ownerHealth.Exists())
            ownerHealth.OnDie -= OwnerHealth_OnDie;
        ownerHealth = this.GetComponentSafe<Health>();
        if (ownerHealth.Exists())
            ownerHealth.OnDie += OwnerHealth_OnDie;
        FindAllBelow(holders);
    }

    protected override void OnDestroyed()
    {
        // A health that outlives this component would otherwise still call it.
        if (ownerHealth.Exists())
            ownerHealth.OnDie -= OwnerHealth_OnDie;
    }

    protected override void OnFrame()
    {
        // Without health, or once it is dead, even abilities with AlwaysUpdate stand still.
        if (!ownerHealth.Exists() || ownerHealth.Dead())
            return;
        foreach (var ability in actives)
            if (ability.IsRunning || ability.AlwaysUpdate)
                ability.UpdateAbility(Time.Delta);
    }

    public void LoadBossAbilities()
    {
        // A power that can't be made still gets its entry, an empty list, which is why
        // IsMovementBlocked looks at Count before it takes the first.
        foreach (var (id, definition) in owner.Abilities)
            allAbilities[id] = CreateAbility(id, definition.count);
    }

    /// <summary>None for a power that the catalogue doesn't know.</summary>
    public List<Ability> CreateAbility(string id, int count)
    {
        var made = new List<Ability>();
        // A template that can't be loaded ends like an unknown id, with an empty list.
        if (SettingsManager.AbilitySettings[id] is not { } settings
            || Resources.Load<SceneObject>(settings.templatePath).OrNull() is not { } template)
            return made;
        for (var i = 0; i < count; i++)
        {
            var instance = template.Instantiate(Vector3.Zero, Quaternion.Identity);
            var ability = instance.GetComponentSafe<Ability>()!;
            var holder = TryGetAbilityHolder(ability, id);
            // Made at zero and parented without keeping its world pose, the instance lands right
            // on its holder, or on this object if there is no holder but useParent is set.
            // Otherwise it has no parent.
            if (holder.Exists() || settings.useParent)
                instance.SetParent(holder.Exists() ? holder.Object : Object, keepWorldPose: false);
            ability.Initialize(Object, null, settings, holder);
            made.Add(ability);
        }
        // Callers other than LoadBossAbilities get abilities that are updated and may block
        // damage, but that no id activates, since only that method fills the dictionary.
        actives.AddRange(made);
        LetPass(made);
        return made;
    }

    public AbilityHolder? TryGetAbilityHolder(Ability ability, string id)
    {
        // A holder that names the id comes first. Only a beam may fall back on any beam holder;
        // for others the result is null.
        var holder = holders.Find(part => part.Contains(id));
        return holder.Exists() || ability is not AbilityBeam ? holder : holders.Find(static part => part is BeamAbilityHolder);
    }

    public void UseAbility(string id, SceneObject target, bool parentToTarget, Vector3 offset) =>
        TryActivateAbility(id, target, parentToTarget, offset);

    /// <summary>False when he doesn't have that power.</summary>
    public bool TryActivateAbility(string id, SceneObject target, bool parentToTarget, Vector3 offset)
    {
        if (!allAbilities.TryGetValue(id, out var abilities))
            return false;
        // Applied to x and z separately, so the spots fill a square and not a circle: a spread of
        // 3 gives one 6 metres wide. Height stays that of target and offset.
        var spread = owner.Abilities[id].spread;
        foreach (var ability in abilities)
        {
            ability.Activate(target.Transform.Position + offset
                + new Vector3(Chance.Range(-spread, spread), 0, Chance.Range(-spread, spread)));
            // Follows Activate and overrides its place: on a parent the ability sits at the
            // target's origin, without offset or spread.
            if (parentToTarget)
            {
                ability.Object.SetParent(target);
                ability.Transform.LocalScale = Vector3.One;
                ability.Transform.LocalPosition = Vector3.Zero;
            }
            owner.Audio.OrNull()?.PlayOneShot(ability.ActivationSound);
        }
        return true;
    }

    /// <summary>On him a shield that absorbs is never spent.</summary>
    public bool IsDamageBlocked(float damage)
    {
        // A running absorbing shield counts by its type alone and is not asked about the damage.
        // Others must be blockers and agree. The first that blocks ends the search, so later
        // shields are not asked.
        foreach (var ability in actives)
            if (ability.IsRunning && (ability is AbilityAbsorbShield || ability is IDamageBlocker shield && shield.IsDamageBlocked(damage)))
                return true;
        return false;
    }

    public void OnOwnerDied()
    {
        foreach (var ability in actives)
            ability.OwnerDied();
    }

    void OwnerHealth_OnDie(SceneObject? killer, int damageType) => OnOwnerDied();

    /// <summary>Several of one kind lie close to each other, and none pushes another away.</summary>
    static void LetPass(List<Ability> abilities)
    {
        // Covers only abilities made in one call, and only pairs in which both have a body. Each
        // pair comes up in both orders, so 3 abilities make 6 rounds.
        foreach (var one in abilities)
            foreach (var other in abilities)
                if (one != other && one.FindBelow<Body>(includeInactive: true).Exists()
                    && other.FindBelow<Body>(includeInactive: true).Exists())
                    foreach (var collider in one.FindAllBelow<Collider>(includeInactive: true))
                        foreach (var others in other.FindAllBelow<Collider>(includeInactive: true))
                            collider.IgnoreCollision(others);
    }
}
