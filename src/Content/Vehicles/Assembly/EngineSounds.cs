namespace Content.Vehicles.Assembly;

/// <summary>Lets an engine be heard. Every kind has four loops: low and high revs, with and without a foot on the pedal.</summary>
static class EngineSounds
{
    public static CarAudio Of(string kind) => new()
    {
        lowAccelClip = Loop(kind, "LowOn"), lowDecelClip = Loop(kind, "LowOff"),
        highAccelClip = Loop(kind, "HighOn"), highDecelClip = Loop(kind, "HighOff"),
        // Up to 5800 turns a minute; a diesel does half of that.
        lowPitchMin = 0.9f, lowPitchMax = kind == "Heavy" ? 3.4f : 6.4f, highPitchMultiplier = 0.4f, pitchMultiplier = 1,
        maxRolloffDistance = 70, dopplerLevel = 0.6f, Enabled = false,
    };

    static AudioClip Loop(string kind, string revs) => Resources.Load<AudioClip>($"Sounds/Engines/{kind}{revs}")!;
}
