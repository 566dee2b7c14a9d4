/*
 * Logs physics callbacks as short texts, so that a test can compare what a component heard and in
 * which order. Trigger callbacks go through Note, which also remembers the other side's body;
 * collision callbacks write to the same list directly.
 */
namespace Engine.Tests.Physics;

/// <summary>Writes down every touch that it is told of, as "enter Ball" and so on.</summary>
sealed class TouchRecorder : Component
{
    public readonly List<string> Seen = [];
    public readonly List<Collision> Hits = [];

    /// <summary>
    /// Overwritten by every trigger callback, exits included; collisions leave it alone.
    /// </summary>
    public Body? LastOtherBody { get; private set; }

    protected override void OnTriggerEnter(Contact contact) => Note("enter", contact);

    protected override void OnTriggerStay(Contact contact) => Note("stay", contact);

    protected override void OnTriggerExit(Contact contact) => Note("exit", contact);

    protected override void OnCollisionEnter(Collision collision)
    {
        Seen.Add("hit " + collision.OtherObject.Name);
        Hits.Add(collision);
    }

    protected override void OnCollisionExit(Collision collision) => Seen.Add("part " + collision.OtherObject.Name);

    void Note(string what, Contact contact)
    {
        Seen.Add($"{what} {contact.Other.Object.Name}");
        LastOtherBody = contact.OtherBody;
    }
}
