
/*
 * Makes a player a child of this object while he is inside its trigger, so that he moves with it.
 */
namespace Content.Places.AirTracks.Courses;

/// <summary>Takes along whoever walks into its collider, until he leaves.</summary>
sealed class Passengers : Component
{
    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.TryFindAbove(out PlayerController? walker))
            walker.Object.SetParent(Object);
    }

    protected override void OnTriggerExit(Contact contact)
    {
        // Whoever has got another parent meanwhile keeps it.
        if (contact.Other.TryFindAbove(out PlayerController? walker) && walker.Object.Parent == Object)
            walker.Object.SetParent(null);
    }
}
