namespace App.Interaction;

/// <summary>
/// Something in the world that the player can use with the interact button. Whoever owns it initialises it when it is ready.
/// </summary>
public class InteractiveObject : Component
{
    /// <summary>How near the player must be, in metres; 0 or less means the usual reach.</summary>
    public float interactionDistance = InteractiveObjectSensor.SCAN_DISTANCE;

    /// <summary>Shown on the interact button; without one the button keeps its usual hand.</summary>
    public Picture? icon;

    /// <summary>Text that tells what it is or where it leads; 0 for none.</summary>
    [LocalizeID]
    public int captionID;

    /// <summary>Metres up to the head of somebody who offers it himself; 0 for things.</summary>
    public float headHeight;

    bool? isPerson;

    /// <summary>Raised each time the player uses the object.</summary>
    public event Action? Interaction;

    public float InteractionDistance => interactionDistance > 0 ? interactionDistance : InteractiveObjectSensor.SCAN_DISTANCE;

    /// <summary>One talks to it.</summary>
    public bool IsPerson => isPerson ??= FindBelow<Animator>(includeInactive: true).Exists();

    public virtual bool IsInReach(Vector3 hero) => Vector3.Distance(hero, Transform.Position) <= InteractionDistance;

    protected bool IsInitialized { get; private set; }

    public void Initialize()
    {
        if (IsInitialized)
            return;
        OnInitialized();
        IsInitialized = true;
    }

    /// <summary>The object is not initialised a second time after it.</summary>
    public void Deinitialize() => OnDeinitialized();

    /// <summary>From now on the player's sensor knows the object.</summary>
    public void Register() => ServiceLocator.SendMessage(MessageID.InteractiveObject.Registered, this);

    public void Unregister() => ServiceLocator.SendMessage(MessageID.InteractiveObject.Unregistered, this);

    public void Interact()
    {
        OnInteract();
        Interaction?.Invoke();
        ServiceLocator.SendMessage(MessageID.InteractiveObject.Interaction, this);
    }

    protected virtual void OnInitialized() { }

    protected virtual void OnDeinitialized() { }

    protected virtual void OnInteract() { }

    /// <summary>Each frame, initialised or not.</summary>
    protected virtual void OnUpdate() { }

    protected override void OnFrame() => OnUpdate();

    protected override void OnDestroyed()
    {
        // The bus ends with its scene, and everybody's sensor with it.
        if (ServiceLocator.GetMessages() is not null)
            Unregister();
        Interaction = null;
    }
}
