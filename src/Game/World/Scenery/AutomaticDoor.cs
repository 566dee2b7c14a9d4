namespace App.Scenery;

/// <summary>Two leaves that make way for people in the trigger; a bell tells that somebody comes.</summary>
public sealed class AutomaticDoor : Component
{
    public Transform left = null!, right = null!;

    /// <summary>Metres that each leaf slides, and metres a second.</summary>
    public float way = 1, speed = 2.2f;

    /// <summary>Seconds that it stays open behind somebody.</summary>
    public float patience = 0.6f;

    float leftShut, rightShut, open;
    float lastSeen = float.NegativeInfinity;

    protected override void OnCreated() => (leftShut, rightShut) = (left.LocalPosition.X, right.LocalPosition.X);

    protected override void OnTriggerStay(Contact contact)
    {
        if (contact.OtherBody.Exists() && contact.OtherBody.TryFind(out Animator? _))
            lastSeen = Time.PhysicsNow;
    }

    protected override void OnFrame()
    {
        var isWanted = Time.PhysicsNow - lastSeen < patience;
        if (isWanted && open == 0)
            Find<AudioSource>().OrNull()?.Play();
        open = Maths.MoveTowards(open, isWanted ? way : 0, speed * Time.Delta);
        left.LocalPosition = left.LocalPosition with { X = leftShut - open };
        right.LocalPosition = right.LocalPosition with { X = rightShut + open };
    }
}
