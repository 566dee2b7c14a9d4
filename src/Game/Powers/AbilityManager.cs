namespace App.Powers;

/// <summary>The hero's powers: three that he chose, on the ability buttons, and those that come by themselves.</summary>
public sealed class AbilityManager : AgentComponent, IDamageBlocker, IEffectStartListener
{
    public string[] builtInAbilities = [];

    public Ability? Primary => ActiveAbilities[0];

    public Ability? Secondary => ActiveAbilities[1];

    public Ability? Tertiary => ActiveAbilities[2];

    public List<Ability?> ActiveAbilities { get; } = [null, null, null];

    public bool IsMovementBlocked => false; // open

    public bool SetAbility(string abilityID, int toIndex) => false; // open

    public void ClearAllAbilities() { } // open

    public void ClearUnlearnedAbilities(List<Skill> learnedSkills) { } // open

    public void LoadSelectedAbilities() { } // open

    public bool TryActivateAbility(Ability ability) => false; // open

    public bool ActivateAbility(Ability ability) => false; // open

    public bool TryProcessCombatMoveReaction(string movementID) => false; // open

    public void OnStormAnimationReady() { } // open

    public void OnOwnerDied() { } // open

    public bool IsDamageBlocked(float damage) => false; // open

    public void OnEffectStart(string data) { } // open
}
