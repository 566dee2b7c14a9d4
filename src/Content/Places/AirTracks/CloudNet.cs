
namespace Content.Places.AirTracks;

/// <summary>Nobody falls for ever: whoever sinks into it stands on the car park again.</summary>
sealed class CloudNet : Component
{
    public Vector3 wayBack;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (!contact.Other.TryFindAbove(out PlayerController? faller))
            return;
        faller.Find<Body>()!.Velocity = Vector3.Zero;
        faller.Transform.Position = wayBack;
    }
}
