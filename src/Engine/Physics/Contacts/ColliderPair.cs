namespace Engine.Physics;

/// <summary>Two colliders, the older first. Void once one of them has left the simulation, even if it came back.</summary>
internal readonly record struct ColliderPair(Collider One, Collider Other, int OneAttachment, int OtherAttachment)
{
    public ColliderPair(Collider a, Collider b) : this(
        a.Number < b.Number ? a : b, a.Number < b.Number ? b : a,
        a.Number < b.Number ? a.Attachment : b.Attachment, a.Number < b.Number ? b.Attachment : a.Attachment)
    {
    }

    public long Key => (long)One.Number << 32 | (uint)Other.Number;

    public ColliderPair Ended() => this with { OneAttachment = -1 };

    public bool IsValid => One.Attachment == OneAttachment && Other.Attachment == OtherAttachment;
}
