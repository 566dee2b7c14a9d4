namespace Bots;

/// <summary>Keeps the attack held and his eyes on one person until that one lies for good.</summary>
public sealed class Duel : Pastime
{
    /// <summary>Metres from which he steps up to him, and runs.</summary>
    const float Reach = 1.2f, Run = 4;

    /// <summary>Whoever comes next; he waits for him.</summary>
    public Health? Opponent { get; set; }

    public override float Longest => 600;

    public override void Play(Bot bot)
    {
        if (Opponent.OrNull() is not { } opponent || opponent.Dead())
            return;
        var place = opponent.Find<RagdollHelper>().OrNull()?.Whereabouts ?? opponent.Transform.Position;
        bot.Look(bot.YawTo(place));
        var distance = Vector3.Distance(place, bot.Position);
        if (distance > Reach)
            bot.Hold(Key.W);
        if (distance > Run)
            bot.Hold(Key.LeftShift);
        bot.Hold(Key.MouseLeft);
    }
}
