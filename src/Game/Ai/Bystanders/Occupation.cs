namespace App.AI;

/// <summary>What there is to do at a place: one of these movements after the other, perhaps with something in the hand.</summary>
public sealed class Occupation : Asset
{
    /// <summary>States of the person's animator.</summary>
    public string[] movements = [];

    /// <summary>Templates of what one holds or wears meanwhile.</summary>
    public Held[] things = [];

    /// <summary>For those who are dressed for it; all others do this.</summary>
    public Occupation? unlessAthletic;

    /// <summary>For those in trousers; whoever wears a skirt does this.</summary>
    public Occupation? inSkirt;

    NameHash[]? states;

    public NameHash[] States => states ??= [.. movements.Select(static movement => (NameHash)movement)];
}
