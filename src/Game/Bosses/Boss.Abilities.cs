namespace App.Bosses;

public sealed partial class Boss
{
    /// <summary>A power that the boss casts, and how often at once.</summary>
    public sealed class MultipleAbilityDefinition
    {
        public string abilityID = "";

        /// <summary>Metres to each side around the aim.</summary>
        public float spread;
        public int count = 1;
    }

    /// <summary>By the name of the power.</summary>
    public Dictionary<string, MultipleAbilityDefinition> Abilities { get; } = [];
}
