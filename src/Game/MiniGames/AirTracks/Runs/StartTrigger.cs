namespace App.AirTracks;

/// <summary>The line at which the clock begins to run.</summary>
public sealed class StartTrigger : Component
{
    bool used;

    public void ResetTrigger() => used = false;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (used || contact.Other.Object.Tag != Tags.HandleTrigger)
            return;
        used = true;
        ServiceLocator.SendMessage(MessageID.AirTracks.StartCountingTime, this);
    }
}
