namespace App.Core;

/// <summary>
/// Makes objects from templates and keeps those that are returned for the next one who asks. A returned object waits under
/// an inactive holder.
/// </summary>
[CreationOrder(WakeOrder.Pools)]
public sealed class SmartPooler : Component
{
    readonly Dictionary<SceneObject, Stack<SceneObject>> pooledObjects = [];
    readonly SceneObject inactiveParent = new("InactiveParent") { Active = false };

    public SceneObject Pop(SceneObject template, Vector3 position, Quaternion rotation) =>
        Pop(template, position, rotation, out _);

    public SceneObject Pop(SceneObject template, Vector3 position, Quaternion rotation, out Poolable poolable)
    {
        var waiting = WaitingOf(template);
        while (waiting.TryPop(out var pooled))
            if (pooled.Exists() && pooled.TryFind(out poolable!))
            {
                pooled.Transform.SetPose(position, rotation);
                return poolable.Leave(isNew: false);
            }

        poolable = Make(template, position, rotation);
        return poolable.Object;
    }

    /// <summary>So many wait afterwards at least, and none has to be made while the city lives.</summary>
    public void Prepare(SceneObject template, int count)
    {
        var ready = new Poolable[count];
        for (var i = 0; i < count; i++)
            Pop(template, Transform.Position, Quaternion.Identity, out ready[i]);
        foreach (var one in ready)
            one.Push();
    }

    /// <summary>One more waits than before.</summary>
    public void AddSpare(SceneObject template) => Make(template, Transform.Position, Quaternion.Identity).Push();

    /// <summary>A new one, whether any wait or not.</summary>
    public Poolable Make(SceneObject template, Vector3 position, Quaternion rotation)
    {
        var poolable = template.Instantiate(position, rotation).AddUniqueComponent<Poolable>();
        poolable.Register(WaitingOf(template), inactiveParent);
        poolable.Size = template.Transform.LocalScale;
        poolable.Leave(isNew: true);
        return poolable;
    }

    /// <summary>So many would not have to be made.</summary>
    public bool HasWaiting(SceneObject template, int count = 1) =>
        pooledObjects.TryGetValue(template, out var waiting) && waiting.Count >= count;

    /// <summary>One fewer waits than before, if any does.</summary>
    public void Discard(SceneObject template)
    {
        if (pooledObjects.TryGetValue(template, out var waiting) && waiting.TryPop(out var pooled))
            pooled.Destroy();
    }

    protected override void OnCreated() => inactiveParent.SetParent(Object);

    Stack<SceneObject> WaitingOf(SceneObject template)
    {
        if (!pooledObjects.TryGetValue(template, out var waiting))
            pooledObjects[template] = waiting = new(16);
        return waiting;
    }
}
