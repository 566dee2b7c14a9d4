namespace Engine.Physics;

/// <summary>Tells the components on a collider's own object and on its body's object about a touch.</summary>
internal static class ContactCalls
{
    public static void Trigger(Callbacks callback, Collider one, Collider other)
    {
        Tell(callback, new Contact(one, other, other.Owner));
        if (one.IsOn && other.IsOn)
            Tell(callback, new Contact(other, one, one.Owner));
    }

    /// <summary>Is anybody interested? Most touches in the world are nobody's business.</summary>
    public static bool Listens(Callbacks callback, Collider own) =>
        own.Object.Hears(callback) || own.Owner.OrNull() is { } body && body.Object.Hears(callback);

    public static void Tell(Callbacks callback, in Collision collision) =>
        Tell(callback, collision.Own, collision, callback switch
    {
        Callbacks.CollisionEnter => static (self, seen) => self.CallCollisionEnter(seen),
        Callbacks.CollisionStay => static (self, seen) => self.CallCollisionStay(seen),
        _ => static (self, seen) => self.CallCollisionExit(seen),
    });

    static void Tell(Callbacks callback, in Contact contact) => Tell(callback, contact.Own, contact, callback switch
    {
        Callbacks.TriggerEnter => static (self, seen) => self.CallTriggerEnter(seen),
        Callbacks.TriggerStay => static (self, seen) => self.CallTriggerStay(seen),
        _ => static (self, seen) => self.CallTriggerExit(seen),
    });

    static void Tell<T>(Callbacks callback, Collider own, T seen, Action<Component, T> call)
    {
        // A listener may take the collider off its body.
        var body = own.Owner;
        own.Object.Tell(callback, seen, call);
        if (body.Exists() && body.Object != own.Object)
            body.Object.Tell(callback, seen, call);
    }
}
