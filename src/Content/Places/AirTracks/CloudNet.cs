namespace Content.Places.AirTracks;

/// <summary>
/// Nobody falls for ever: whoever sinks into it stands on the car park again, and whoever does so at the wheel on his track.
/// </summary>
sealed class CloudNet : Component
{
    public Vector3 wayBack;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (FallTrigger.IsPlayersCar(contact.Other))
            ServiceLocator.SendMessage(MessageID.AirTracks.Respawn, this);
        // Whoever hangs below something else sits in a car.
        if (!contact.Other.TryFindAbove(out PlayerController? faller) || faller.Object.Parent.Exists())
            return;
        faller.Find<Body>()!.Velocity = Vector3.Zero;
        faller.Transform.Position = wayBack;
    }
}
