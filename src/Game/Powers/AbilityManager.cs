namespace App.Powers;

/// <summary>The hero's powers: three that he chose, on the ability buttons, and those that come by themselves.</summary>
public sealed partial class AbilityManager : AgentComponent, IDamageBlocker, IEffectStartListener
{
    /// <summary>Powers that the hero always has.</summary>
    public string[] builtInAbilities = [];

    readonly List<Ability> passives = [];
    readonly List<AbilityHolder> holders = [];

    /// <summary>The chosen ones first.</summary>
    readonly List<Ability> allAbilities = [];

    PlayerAgent owner = null!;
    CharacterModesHandler? modes;
    VirtualTarget? virtualTarget;
    Health? ownerHealth;
    EnergyScript? energy;
    CameraSounds? cameraSounds;

    public Ability? Primary => ActiveAbilities[0];

    public Ability? Secondary => ActiveAbilities[1];

    public Ability? Tertiary => ActiveAbilities[2];

    /// <summary>One for each button; null for a free place.</summary>
    public List<Ability?> ActiveAbilities { get; } = [null, null, null];

    /// <summary>A power holds the hero where he is.</summary>
    public bool IsMovementBlocked
    {
        get
        {
            foreach (var ability in allAbilities)
                if (ability.IsRunning && ability.Settings.isMovementBlocked)
                    return true;
            return false;
        }
    }

    /// <summary>One on a button goes where the player aims.</summary>
    public bool HasAimedPower =>
        ActiveAbilities.Exists(static power => power.Exists() && (power.Settings.useTargetPosition || power.Settings.maxRange > 0));

    string[] Selected => owner.Saves.selectedAbilities;

    protected override void OnInitialize(Agent agent)
    {
        owner = (PlayerAgent)agent;
        energy = Find<EnergyScript>();
        modes = Find<CharacterModesHandler>();
        virtualTarget = ServiceLocator.Get<VirtualTarget>();
        cameraSounds = ServiceLocator.Get<CameraSounds>();
        if (ownerHealth.Exists())
            ownerHealth.OnDie -= HandleDeath;
        ownerHealth = Find<Health>();
        if (ownerHealth.Exists())
            ownerHealth.OnDie += HandleDeath;
        FindAllBelow(holders);
        foreach (var id in builtInAbilities)
            if (CreateAbility(id).OrNull() is { Settings.isPassive: true } passive)
                passives.Add(passive);
        LoadSelectedAbilities();
        passiveChecker.Run(PASSIVE_CHECK_INTERVAL);
    }

    protected override void OnDestroyed()
    {
        if (ownerHealth.Exists())
            ownerHealth.OnDie -= HandleDeath;
        // Those that stand in the open would stay behind.
        foreach (var ability in allAbilities)
            Discard(ability);
    }

    /// <summary>Puts a power on a button. One that is on another button changes places.</summary>
    public bool SetAbility(string abilityID, int toIndex)
    {
        if (toIndex < 0 || toIndex >= Selected.Length)
            return false;
        var fromIndex = Array.IndexOf(Selected, abilityID);
        if (fromIndex == toIndex)
            return false;
        if (fromIndex < 0)
        {
            Replace(toIndex, abilityID);
            Selected[toIndex] = abilityID;
        }
        else
        {
            (ActiveAbilities[fromIndex], ActiveAbilities[toIndex]) = (ActiveAbilities[toIndex], ActiveAbilities[fromIndex]);
            (Selected[fromIndex], Selected[toIndex]) = (Selected[toIndex], Selected[fromIndex]);
        }
        owner.Saves.Save();
        ListAll();
        ServiceLocator.SendMessage(MessageID.Player.AbilityChanged, this, ActiveAbilities[toIndex]);
        return true;
    }

    public void ClearAllAbilities()
    {
        Array.Fill(Selected, "");
        owner.Saves.Save();
        LoadSelectedAbilities();
    }

    /// <summary>Takes away what none of these skills unlocks.</summary>
    public void ClearUnlearnedAbilities(List<Skill> learnedSkills)
    {
        if (learnedSkills.Count == 0)
        {
            ClearAllAbilities();
            return;
        }
        for (var i = 0; i < Selected.Length; i++)
            if (!learnedSkills.Exists(skill => skill.Settings.abilityID == Selected[i]))
                Selected[i] = "";
        LoadSelectedAbilities();
    }

    /// <summary>Puts on the buttons what is saved. A power that is there already goes on undisturbed.</summary>
    public void LoadSelectedAbilities()
    {
        for (var i = 0; i < ActiveAbilities.Count; i++)
            if (Selected[i] != (ActiveAbilities[i].OrNull()?.Settings.id ?? ""))
                Replace(i, Selected[i]);
        ListAll();
    }

    void Replace(int index, string id)
    {
        Discard(ActiveAbilities[index]);
        ActiveAbilities[index] = id == "" ? null : CreateAbility(id);
    }

    void ListAll()
    {
        allAbilities.Clear();
        foreach (var ability in ActiveAbilities)
            if (ability.Exists())
                allAbilities.Add(ability);
        allAbilities.AddRange(passives);
    }

    /// <summary>Lets go of whatever the power holds, also where it would not end yet: the hands must be free again.</summary>
    static void Discard(Ability? ability)
    {
        if (!ability.Exists())
            return;
        ability.Deactivate();
        ability.EndGesture();
        ability.Object.Destroy();
    }

    /// <summary>Null for a power that the catalogue doesn't know.</summary>
    Ability? CreateAbility(string id)
    {
        if (SettingsManager.AbilitySettings[id] is not { } settings
            || Resources.Load<SceneObject>(settings.templatePath).OrNull() is not { } template)
            return null;
        var holder = holders.Find(part => part.Contains(id));
        if (!holder.Exists() && template.Find<AbilityBeam>().Exists())
            holder = holders.Find(static part => part is BeamAbilityHolder);
        var parent = holder.Exists() ? holder.Object : settings.useParent ? Object : null;
        var ability = template.Instantiate(Vector3.Zero, Quaternion.Identity, parent).GetComponentSafe<Ability>();
        ability.OrNull()?.Initialize(Object, owner, settings, holder);
        return ability;
    }
}
