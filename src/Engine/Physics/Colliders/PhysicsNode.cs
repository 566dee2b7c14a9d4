namespace Engine.Physics;

/// <summary>What one scene object means to physics. Hears of every move and has it taken over before anyone can notice.</summary>
internal sealed class PhysicsNode : ITransformWatcher
{
    public readonly List<Collider> Colliders = new(4);

    readonly SceneObject owner;
    bool queued;

    /// <summary>Else the simulation hears where it is when something there can be met again.</summary>
    bool Matters => Colliders.Count > 0 || Body.OrNull() is { IsBare: false };

    PhysicsNode(SceneObject owner) => this.owner = owner;

    /// <summary>The body on this very object, while it is enabled.</summary>
    public Body? Body { get; set; }

    public static PhysicsNode Of(SceneObject at)
    {
        if (at.Transform.Watcher is PhysicsNode known)
            return known;
        var node = new PhysicsNode(at);
        at.Transform.Watcher = node;
        return node;
    }

    /// <summary>The body that owns the colliders on this object.</summary>
    public static Body? BodyOver(SceneObject? at)
    {
        for (; at.Exists(); at = at.Parent)
            if (at.Transform.Watcher is PhysicsNode node && node.Body.Exists())
                return node.Body;
        return null;
    }

    /// <summary>Another body may own the colliders of this tree now.</summary>
    public static void QueueTree(SceneObject at)
    {
        (at.Transform.Watcher as PhysicsNode)?.Queue();
        foreach (var child in at.Children)
            QueueTree(child);
    }

    public void Queue()
    {
        if (queued)
            return;
        queued = true;
        PhysicsWorld.Moved.Add(this);
    }

    void ITransformWatcher.OnPoseRefused() => Body.OrNull()?.Halt("a pose", default);

    void ITransformWatcher.OnMoved()
    {
        Body.OrNull()?.NoteMove();
        if (SmoothMotion.IsWriting)
            // Only for the eye: nothing is taken over, but it has to settle when all is written.
            SmoothMotion.Disturb(this);
        else if (PhysicsWorld.Writing.OrNull() is { } writing && Body.OrNull() is { isKinematic: false } body)
        {
            // Moving bodies below other moving bodies go their own way.
            if (body != writing)
                PhysicsWorld.Carried.Add(body);
        }
        else if (Matters)
            Queue();
    }

    /// <summary>After a move that was only for the eye.</summary>
    public void Settle()
    {
        ListenAgain();
        // Else a free body below a smooth one would be shaken by what is shown of that.
        if (Body.OrNull() is { isKinematic: false } body)
            body.MoveSmoothly();
    }

    public void Reveal() => SmoothMotion.Reveal(owner);

    public void SyncBody() => Body.OrNull()?.SyncPose();

    public void SyncColliders()
    {
        ListenAgain();
        foreach (var collider in Colliders)
            collider.Sync();
    }

    public void Finish()
    {
        Body.OrNull()?.SyncMass();
        queued = false;
    }

    /// <summary>Reading the pose is what makes the transform report the next move.</summary>
    void ListenAgain() => _ = owner.Transform.LocalToWorld;
}
