namespace Bots;

/// <summary>Beats people in the street until the police want him so much.</summary>
public sealed class Assault(int stars) : Pastime
{
    readonly Brawl fists = new();

    public override float Longest => 90;

    public override bool IsOver(Bot bot) => ServiceLocator.Get<CrimeManager>()!.StarCount >= stars;

    public override void Play(Bot bot) => fists.Play(bot);
}
