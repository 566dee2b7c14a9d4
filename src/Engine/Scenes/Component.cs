using System.Collections;

namespace Engine.Scenes;

/// <summary>Behaviour attached to one scene object. Public lower-case members are a designer's values.</summary>
public abstract class Component : EngineObject
{
    SceneObject? owner;
    bool enabled = true;
    bool destroyed;

    public override SceneObject Object =>
        owner ?? throw new InvalidOperationException($"{GetType().Name} is not attached to an object yet.");

    public override bool IsDestroyed => destroyed;

    public Transform Transform => Object.Transform;

    /// <summary>The component's own flag. Its hook runs inside the assignment.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            if (owner is { IsLive: true })
                Life.EnabledChanged(this);
        }
    }

    public bool IsActiveAndEnabled => enabled && !destroyed && owner is { ActiveInHierarchy: true };

    internal ComponentClass Class => field ??= ComponentClass.Of(GetType());

    internal long Serial { get; set; }

    /// <summary>Place in the list of its class while it gets frame callbacks, else -1.</summary>
    internal int AwakeIndex { get; set; } = -1;

    internal LifeStage Stage { get; set; }

    /// <summary>Between the enabled and the disabled hook.</summary>
    internal bool IsOn { get; set; }

    internal List<Routine>? Routines { get; set; }

    /// <summary>For messages.</summary>
    public override string ToString() => owner is null ? GetType().Name : $"{GetType().Name} on '{owner.Name}'";

    /// <summary>
    /// A step of work spread over frames; runs to its first wait inside this call and ends with the object's activity.
    /// </summary>
    public Routine StartRoutine(IEnumerator steps) => RoutineWorld.Start(this, steps);

    public void StopRoutine(Routine? routine) => routine?.Stop();

    /// <summary>
    /// Calls after a delay in game seconds, and every so many seconds from then on if told. Survives deactivation.
    /// </summary>
    public void Invoke(Action call, float delay, float every = 0) => DelayedCalls.Add(this, call, delay, every);

    public void CancelInvoke(Action call) => DelayedCalls.Cancel(this, call);

    public void CancelInvokes() => DelayedCalls.Cancel(this, null);

    public bool IsInvoking(Action call) => DelayedCalls.IsPending(this, call);

    /// <summary>Once, when the object first becomes active in its hierarchy.</summary>
    protected virtual void OnCreated() { }

    protected virtual void OnEnabled() { }

    /// <summary>Once, before the first frame or physics step.</summary>
    protected virtual void OnFirstFrame() { }

    protected virtual void OnPhysicsStep() { }

    protected virtual void OnFrame() { }

    protected virtual void OnLateFrame() { }

    protected virtual void OnEndOfFrame() { }

    protected virtual void OnDisabled() { }

    protected virtual void OnDestroyed() { }

    protected virtual void OnTriggerEnter(Contact contact) { }

    protected virtual void OnTriggerStay(Contact contact) { }

    protected virtual void OnTriggerExit(Contact contact) { }

    protected virtual void OnCollisionEnter(Collision collision) { }

    protected virtual void OnCollisionStay(Collision collision) { }

    protected virtual void OnCollisionExit(Collision collision) { }

    /// <summary>The animator's root motion of this frame can be read and applied.</summary>
    protected virtual void OnAnimatorMove() { }

    /// <summary>Hand, foot and look goals of one animation layer can be set.</summary>
    protected virtual void OnAnimatorGoals(int layer) { }

    protected virtual void OnParticleCollision(ParticleCollision collision) { }

    /// <summary>The object's renderer came into a camera's view.</summary>
    protected virtual void OnVisible() { }

    protected virtual void OnHidden() { }

    internal bool Handles(Callbacks callback) => (Class.Callbacks & callback) != 0;

    internal bool IsAttached => owner is not null;

    internal void AttachTo(SceneObject target) =>
        owner = owner is null ? target : throw new InvalidOperationException($"{GetType().Name} already sits on '{owner.Name}'.");

    internal void MarkDestroyed() => destroyed = true;

    internal void CallCreated() => OnCreated();
    internal void CallEnabled() => OnEnabled();
    internal void CallFirstFrame() => OnFirstFrame();
    internal void CallPhysicsStep() => OnPhysicsStep();
    internal void CallFrame() => OnFrame();
    internal void CallLateFrame() => OnLateFrame();
    internal void CallEndOfFrame() => OnEndOfFrame();
    internal void CallDisabled() => OnDisabled();
    internal void CallDestroyed() => OnDestroyed();
    internal void CallTriggerEnter(Contact contact) => OnTriggerEnter(contact);
    internal void CallTriggerStay(Contact contact) => OnTriggerStay(contact);
    internal void CallTriggerExit(Contact contact) => OnTriggerExit(contact);
    internal void CallCollisionEnter(Collision collision) => OnCollisionEnter(collision);
    internal void CallCollisionStay(Collision collision) => OnCollisionStay(collision);
    internal void CallCollisionExit(Collision collision) => OnCollisionExit(collision);
    internal void CallAnimatorMove() => OnAnimatorMove();
    internal void CallAnimatorGoals(int layer) => OnAnimatorGoals(layer);
    internal void CallParticleCollision(ParticleCollision collision) => OnParticleCollision(collision);
    internal void CallVisible() => OnVisible();
    internal void CallHidden() => OnHidden();
}
