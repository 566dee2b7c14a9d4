namespace Bots;

/// <summary>Goes up to people and hits them.</summary>
public sealed class Brawl : Pastime
{
    public override float Longest => 10;

    public override void Play(Bot bot) => bot.Fight(bot.NearestPerson());
}
