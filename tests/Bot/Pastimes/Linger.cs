namespace Bots;

/// <summary>Stands in the street and looks about.</summary>
public sealed class Linger : Pastime
{
    public override float Longest => 45;

    public override void Play(Bot bot) => bot.Look(MathF.Sin(bot.Elapsed * 0.15f) * 180, pitch: 6);
}
