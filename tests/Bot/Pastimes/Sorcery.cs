namespace Bots;

/// <summary>Tries his powers on whoever is near, and looks at what comes of it.</summary>
public sealed class Sorcery : Pastime
{
    bool hasLearned;

    /// <summary>He has learned other powers before, by the dice; a new player has none.</summary>
    public bool IsStudied { get; init; }

    public override float Longest => 18;

    public override void Play(Bot bot)
    {
        if (IsStudied && !hasLearned)
            bot.Learn();
        hasLearned = true;
        // Long enough for a beam.
        if (bot.Elapsed % 3.5f < 1.5f)
            bot.Hold(Key.Digit1);
        bot.Press(Key.Digit2, every: 5);
        bot.Press(Key.Digit3, every: 9);
        if (bot.NearestPerson().OrNull() is { } victim)
            bot.Look(bot.YawTo(victim.Transform.Position), pitch: 8);
    }
}
