namespace App.RPG.Attributes;

/// <summary>Reads the attributes of a character who may be missing or have none; then they are 0.</summary>
public static class AgentExtensions
{
    public static float GetAttributeValue(this Agent? agent, AttributeType type) =>
        AttributesOf(agent)?.GetValue(type, isPercentual: false) ?? 0;

    /// <summary>A fraction: 0.25 is 25 %.</summary>
    public static float GetAttributeValuePercentual(this Agent? agent, AttributeType type) =>
        AttributesOf(agent)?.GetValue(type, isPercentual: true) ?? 0;

    public static void GetAttributeValues(this Agent? agent, AttributeType type, out float value, out float valuePercentual)
    {
        value = valuePercentual = 0;
        if (type != AttributeType.None)
            AttributesOf(agent)?.GetValues(type, out value, out valuePercentual);
    }

    static AttributesManager? AttributesOf(Agent? agent) => agent.Exists() ? agent.Attributes : null;
}
