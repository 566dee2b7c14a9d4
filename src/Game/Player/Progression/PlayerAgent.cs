/*
 * Creates the hero's attributes, skills and experience, looks up his scene components and fetches
 * his save. OnInitialize must run before GetAgentComponents, which hands out the objects made
 * there. SkillsManager and ExperienceManager read Saves and Attributes through this agent when
 * they are initialized.
 */
namespace App.Agents;

/// <summary>The hero as a character who learns.</summary>
public sealed class PlayerAgent : Agent
{
    public SkillsManager SkillsManager { get; private set; } = null!;

    public AbilityManager? AbilityManager { get; private set; }

    public ExperienceManager ExperienceManager { get; private set; } = null!;

    public PlayerSaveEntity Saves { get; private set; } = null!;

    public PlayerAnimatorHandler? AnimatorHandler { get; private set; }

    public PlayerController? PlayerController { get; private set; }

    public ClimbController? ClimbController { get; private set; }

    public RopeController? RopeController { get; private set; }

    public EnergyScript? EnergyManager { get; private set; }

    public AdvancedFightController? FightController { get; private set; }

    public SwimController? SwimController { get; private set; }

    protected override void OnInitialize()
    {
        Attributes = new();
        SkillsManager = new();
        ExperienceManager = new();
        AnimatorHandler = Find<PlayerAnimatorHandler>();
        PlayerController = Find<PlayerController>();
        ClimbController = Find<ClimbController>();
        RopeController = Find<RopeController>();
        EnergyManager = Find<EnergyScript>();
        FightController = Find<AdvancedFightController>();
        SwimController = Find<SwimController>();
        // The managers read and correct the save in their Initialize, so it has to be here before
        // they are set up.
        Saves = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;
        ServiceLocator.SubscribeMessage(MessageID.Player.LevelUp, this, OnPlayerLevelUp);
        // SkillBonusProvider reads the attributes through this cache, without knowing the agent.
        GameDataCache.Instance.InitializePlayerAttributesManager(Attributes);
    }

    protected override void GetAgentComponents(List<IAgentComponent> components)
    {
        // Attributes come first: SkillsManager registers learned skills in its Initialize, and an
        // attribute not yet created would silently swallow its changes.
        components.Add(Attributes!);
        components.Add(SkillsManager);
        components.Add(ExperienceManager);
    }

    protected override void OnInitialized() => AbilityManager = GetAgentComponent<AbilityManager>();

    void OnPlayerLevelUp() =>
        EffectsManager.ShowOn(Object, SettingsManager.GameSettings.Effects.LevelUpEffectAddress);
}
