namespace App.Core;

/// <summary>An object that goes back to its pool, when told or after a while.</summary>
public sealed class Poolable : Component
{
    /// <summary>Seconds after which it goes back by itself; 0 or less for never.</summary>
    public float autoPushTime = -1;

    readonly DurationTimer autoPushTimer = new();
    Stack<SceneObject>? poolables;
    SceneObject? inactiveParent;
    Resetor? resetor;
    bool resetorSearched;

    /// <summary>Made for the one who has it now, not used before.</summary>
    public bool IsNew { get; private set; }

    /// <summary>Waits in its pool; whoever had it before must leave it alone.</summary>
    public bool IsPooled { get; private set; }

    /// <summary>Rises with every use: who remembers it can tell whether the object is still his.</summary>
    public int Lease { get; private set; }

    /// <summary>Of its template. What it was fastened to may have changed it.</summary>
    internal Vector3 Size { get; set; } = Vector3.One;

    public void Register(Stack<SceneObject> poolables, SceneObject inactiveParent) =>
        (this.poolables, this.inactiveParent) = (poolables, inactiveParent);

    /// <summary>Returns the object. Doing so twice does no harm.</summary>
    public void Push()
    {
        if (IsPooled || poolables is null)
            return;
        IsPooled = true;
        autoPushTimer.Stop();
        poolables.Push(Object);
        Object.SetParent(inactiveParent);
        Transform.LocalScale = Size;
    }

    /// <summary>Returns the object unless it went back by itself, and may be somebody else's by now.</summary>
    public void Push(int lease)
    {
        if (lease == Lease)
            Push();
    }

    /// <summary>Goes back so many seconds from now. 0 or less only counts from the next use on.</summary>
    public void UpdatePushTime(float pushTime)
    {
        autoPushTime = pushTime;
        if (pushTime > 0)
            autoPushTimer.Run(pushTime);
    }

    public Resetor? GetResetor()
    {
        if (!resetorSearched)
            resetor = Find<Resetor>();
        resetorSearched = true;
        return resetor;
    }

    /// <summary>Hands the object out.</summary>
    internal SceneObject Leave(bool isNew)
    {
        IsNew = isNew;
        IsPooled = false;
        Lease++;
        Object.SetParent(null);
        GetResetor().OrNull()?.ResetStates();
        return Object;
    }

    /// <summary>What was only hidden for a while, like the flash of a gun that is put away, doesn't begin anew.</summary>
    protected override void OnEnabled()
    {
        if (autoPushTime > 0 && !autoPushTimer.Running())
            autoPushTimer.Run(autoPushTime);
    }

    protected override void OnFrame()
    {
        if (autoPushTimer.Done())
            Push();
    }
}
