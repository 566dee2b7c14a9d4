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
        Listens(callback, own.Object)
        || own.Owner.OrNull() is { } body && body.Object != own.Object && Listens(callback, body.Object);

    public static void Tell(Callbacks callback, in Collision collision)
    {
        var (own, body) = (collision.Own.Object, collision.Own.Owner);
        Tell(callback, own, collision);
        if (body.Exists() && body.Object != own)
            Tell(callback, body.Object, collision);
    }

    static void Tell(Callbacks callback, in Contact contact)
    {
        var (own, body) = (contact.Own.Object, contact.Own.Owner);
        Tell(callback, own, contact);
        if (body.Exists() && body.Object != own)
            Tell(callback, body.Object, contact);
    }

    static bool Listens(Callbacks callback, SceneObject at)
    {
        foreach (var component in at.Components)
            if (component.IsOn && component.Handles(callback))
                return true;
        return false;
    }

    static void Tell(Callbacks callback, SceneObject at, in Contact contact)
    {
        for (var i = 0; i < at.Components.Count; i++)
        {
            var component = at.Components[i];
            if (!component.IsOn || !component.Handles(callback))
                continue;
            try
            {
                if (callback == Callbacks.TriggerEnter)
                    component.CallTriggerEnter(contact);
                else if (callback == Callbacks.TriggerStay)
                    component.CallTriggerStay(contact);
                else
                    component.CallTriggerExit(contact);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, component);
            }
        }
    }

    static void Tell(Callbacks callback, SceneObject at, in Collision collision)
    {
        for (var i = 0; i < at.Components.Count; i++)
        {
            var component = at.Components[i];
            if (!component.IsOn || !component.Handles(callback))
                continue;
            try
            {
                if (callback == Callbacks.CollisionEnter)
                    component.CallCollisionEnter(collision);
                else if (callback == Callbacks.CollisionStay)
                    component.CallCollisionStay(collision);
                else
                    component.CallCollisionExit(collision);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, component);
            }
        }
    }
}
