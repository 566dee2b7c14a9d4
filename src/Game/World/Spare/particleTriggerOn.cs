namespace App.Showpieces;

/// <summary>Plays everything on it and below it while the player, or a stolen vehicle, is inside.</summary>
public sealed class particleTriggerOn : Component
{
    protected override void OnTriggerEnter(Contact contact)
    {
        if (Counts(contact))
            foreach (var system in FindAllBelow<ParticleSystem>())
                system.Play();
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (Counts(contact))
            foreach (var system in FindAllBelow<ParticleSystem>())
                system.Stop();
    }

    static bool Counts(Contact contact) => contact.Other.Object is { Tag: Tags.Player } or { Name: "stolen" };
}
