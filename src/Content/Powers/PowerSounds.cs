namespace Content.Powers;

/// <summary>What is heard of those whom a power takes hold of.</summary>
static class PowerSounds
{
    public static AbilitySounds Impacts => new()
    {
        HumanImpacts = Clips("Impacts/Flesh", "Fighting/Hit"), VehicleImpacts = Clips("Vehicles/Crash", "Things/FallingMetal"),
        Throws = Clips("Fighting/Whoosh"),
    };

    public static AudioClip[] Clips(params string[] names) => Array.ConvertAll(names, name => Resources.Load<AudioClip>($"Sounds/{name}")!);
}
