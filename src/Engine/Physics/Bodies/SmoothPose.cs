namespace Engine.Physics;

/// <summary>
/// Where one body is seen between two physics steps. All poses are relative to the parent, so that whatever carries the body
/// carries them too.
/// </summary>
internal sealed class SmoothPose(Body body)
{
    // Closer than this, a position that went through the world and back is still the same.
    const float SamePlace = 1e-10f;

    Transform? parent;
    Vector3 startPosition, exactPosition, shownPosition;
    Quaternion startRotation, exactRotation, shownRotation;

    /// <summary>The transform holds what is seen; else it is exactly where the simulation has the body.</summary>
    public bool IsShown { get; private set; }

    /// <summary>From here, the way to the next pose is seen bit by bit.</summary>
    public void Start() => (parent, startPosition, startRotation) =
        (body.Transform.Parent, body.Transform.LocalPosition, body.Transform.LocalRotation);

    public void Show(float fraction)
    {
        var transform = body.Transform;
        if (body.isKinematic || transform.Parent != parent)
            Start();
        (exactPosition, exactRotation) = (transform.LocalPosition, transform.LocalRotation);
        if (exactPosition == startPosition && exactRotation == startRotation)
            return;
        shownPosition = Vector3.Lerp(startPosition, exactPosition, fraction);
        shownRotation = Quaternion.Lerp(startRotation, exactRotation, fraction);
        ShowAgain();
    }

    public void ShowAgain()
    {
        parent = body.Transform.Parent;
        body.Transform.SetLocalPose(shownPosition, shownRotation);
        IsShown = true;
    }

    /// <summary>Back to the exact pose, changed by what the game has written to the shown one.</summary>
    public void Hide()
    {
        var transform = body.Transform;
        var (position, rotation) = (transform.LocalPosition, transform.LocalRotation);
        IsShown = false;
        if (transform.Parent != parent)
            ChangeParent();
        else
        {
            if (Vector3.DistanceSquared(position, shownPosition) > SamePlace)
                Move(position);
            if (rotation != shownRotation)
                Turn(rotation);
            transform.SetLocalPose(exactPosition, exactRotation);
        }
        (shownPosition, shownRotation) = (position, rotation);
    }

    /// <summary>
    /// A nudge moves the exact pose by as much, or a body that is nudged in every frame would lose a part of its own way each
    /// time. Where it is put from afar, or put and stopped, it is exactly there: never a little further, inside a floor.
    /// </summary>
    void Move(Vector3 to)
    {
        var way = to - shownPosition;
        if (body.Velocity != default && !body.IsFar(way))
            (startPosition, exactPosition) = (startPosition + way, exactPosition + way);
        else
            startPosition = exactPosition = to;
    }

    void Turn(Quaternion to)
    {
        var turn = to * Quaternion.Conjugate(shownRotation);
        if (body.AngularVelocity != default)
            (startRotation, exactRotation) = (Quaternion.Normalize(turn * startRotation),
                Quaternion.Normalize(turn * exactRotation));
        else
            startRotation = exactRotation = to;
    }

    /// <summary>Taken over on the spot, it stays where the simulation has it; else it is where it was put.</summary>
    void ChangeParent()
    {
        if (body.IsAsFarOff(exactPosition - shownPosition, Quaternion.Dot(exactRotation, shownRotation)))
            body.KeepPose();
        Start();
        (exactPosition, exactRotation) = (startPosition, startRotation);
    }
}
