namespace App.Powers;

/// <summary>A part of a body, such as a hand, from which some powers come.</summary>
public class AbilityHolder : Component
{
    public string[] abilities = [];

    public bool Contains(string abilityId) => abilities.Contains(abilityId);
}
