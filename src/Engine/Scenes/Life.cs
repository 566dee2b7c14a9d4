namespace Engine.Scenes;

/// <summary>
/// Wakes, starts, puts to sleep and ends components, always inside the call that causes it, except for the first-frame
/// callback, which waits for the next frame or physics step.
/// </summary>
internal static class Life
{
    static readonly List<Component> waitingForFirstFrame = new(4096);
    static readonly Stack<List<Component>> spareLists = [];

    /// <summary>Lists that have held more come from whole scenes, and go with them.</summary>
    const int LargestSpare = 4096;

    /// <summary>While a batch is sorted: its components by their order, of which there are only a few.</summary>
    static readonly List<(int Order, List<Component> Group)> groups = [];
    static long lastSerial;

    /// <summary>A dormant tree enters the world.</summary>
    public static void Begin(SceneObject root)
    {
        Enter(root);
        WakeTrees([root]);
    }

    /// <summary>A component joins an object that is already in the world.</summary>
    public static void Begin(Component component)
    {
        Enter(component);
        var batch = Borrow();
        batch.Add(component);
        Wake(batch);
        Return(batch);
    }

    /// <summary>Registers a tree for look-ups; nothing wakes yet.</summary>
    public static void Enter(SceneObject at)
    {
        at.IsLive = true;
        at.Serial = ++lastSerial;
        World.RememberTag(at);
        foreach (var component in at.Components)
            Enter(component);
        foreach (var child in at.Children)
            Enter(child);
    }

    static void Enter(Component component)
    {
        component.Stage = LifeStage.Entered;
        component.Serial = ++lastSerial;
        component.Class.Enter(component);
    }

    public static void WakeTrees(IEnumerable<SceneObject> roots)
    {
        var batch = Borrow();
        CollectSleeping(roots, batch);
        Wake(batch);
        Return(batch);
    }

    /// <summary>All that has to wake in these trees, in the order in which it does.</summary>
    public static void CollectSleeping(IEnumerable<SceneObject> roots, List<Component> into)
    {
        foreach (var root in roots)
            if (root.ActiveInHierarchy)
                CollectActive(root, into);
        SortByOrder(into);
    }

    /// <summary>An active flag or a parent has changed somewhere at or above this object.</summary>
    public static void ActivityChanged(SceneObject at)
    {
        var batch = Borrow();
        if (at.ActiveInHierarchy)
        {
            CollectActive(at, batch);
            SortByOrder(batch);
            Wake(batch);
        }
        else
        {
            CollectAll(at, batch);
            foreach (var component in batch)
            {
                // A hook has woken the tree again.
                if (at.ActiveInHierarchy)
                    break;
                Disable(component);
                RoutineWorld.StopAllOf(component);
            }
        }
        Return(batch);
    }

    public static void EnabledChanged(Component component)
    {
        if (!component.Enabled)
            Disable(component);
        else if (component.Stage >= LifeStage.Created && component.Object.ActiveInHierarchy)
            Enable(component);
    }

    /// <summary>Called before every physics step and before the frame callbacks.</summary>
    public static void RunFirstFrames()
    {
        // Components that wake during this round wait for the next one.
        var round = waitingForFirstFrame.Count;
        if (round == 0)
            return;
        for (var i = 0; i < round; i++)
            RunFirstFrame(waitingForFirstFrame[i]);
        waitingForFirstFrame.RemoveRange(0, round);
    }

    /// <summary>As many as there is time for. Answers whether none waits any more.</summary>
    public static bool RunFirstFrames(double milliseconds)
    {
        var allowance = new Allowance(milliseconds);
        var done = 0;
        while (done < waitingForFirstFrame.Count && allowance.AllowsMore())
            RunFirstFrame(waitingForFirstFrame[done++]);
        waitingForFirstFrame.RemoveRange(0, done);
        return waitingForFirstFrame.Count == 0;
    }

    static void RunFirstFrame(Component component)
    {
        if (!component.IsOn || component.Stage != LifeStage.Created)
            return;
        component.Stage = LifeStage.Started;
        Guard(component, static self => self.CallFirstFrame());
        if (component.IsOn)
            component.Class.Wake(component);
    }

    public static void End(SceneObject root)
    {
        if (root.IsDestroyed)
            return;
        if (root.IsLive)
        {
            var batch = Borrow();
            CollectAll(root, batch);
            foreach (var component in batch)
                Disable(component);
            foreach (var component in batch)
                End(component);
            Return(batch);
            Departed.Now.Add(root);
        }
        MarkDestroyed(root);
        root.Detach();
    }

    public static void EndComponent(Component component)
    {
        if (component.IsDestroyed)
            return;
        Disable(component);
        End(component);
        component.MarkDestroyed();
        component.Object.Components.Remove(component);
    }

    public static void Reset()
    {
        waitingForFirstFrame.Clear();
        lastSerial = 0;
        Departed.Part().FallApart();
    }

    static void End(Component component)
    {
        if (component.Stage == LifeStage.Ended)
            return;
        // Somebody who ends with it may have switched it on once more.
        Disable(component);
        var hasLived = component.Stage >= LifeStage.Created;
        component.Stage = LifeStage.Ended;
        component.Class.Live.Remove(component);
        if (hasLived)
            Guard(component, static self => self.CallDestroyed());
        component.MarkDestroyed();
        RoutineWorld.StopAllOf(component);
        DelayedCalls.Cancel(component, null);
    }

    static void MarkDestroyed(SceneObject at)
    {
        if (at.IsLive)
            World.ForgetTag(at);
        at.IsLive = false;
        at.MarkDestroyed();
        foreach (var component in at.Components)
            component.MarkDestroyed();
        foreach (var child in at.Children)
            MarkDestroyed(child);
    }

    static void Wake(List<Component> batch)
    {
        for (var i = 0; i < batch.Count; i++)
            Create(batch[i]);
        for (var i = 0; i < batch.Count; i++)
            EnableCreated(batch[i]);
    }

    internal static void Create(Component component)
    {
        if (component.Stage != LifeStage.Entered || !component.Object.ActiveInHierarchy)
            return;
        component.Stage = LifeStage.Created;
        Guard(component, static self => self.CallCreated());
    }

    internal static void EnableCreated(Component component)
    {
        if (component.Stage >= LifeStage.Created && component.IsActiveAndEnabled)
            Enable(component);
    }

    static void Enable(Component component)
    {
        if (component.IsOn || component.Stage == LifeStage.Ended)
            return;
        component.IsOn = true;
        component.Object.PartsChanged();
        if (component.Stage == LifeStage.Started)
            component.Class.Wake(component);
        else
            waitingForFirstFrame.Add(component);
        Guard(component, static self => self.CallEnabled());
    }

    static void Disable(Component component)
    {
        if (!component.IsOn)
            return;
        component.IsOn = false;
        component.Object.PartsChanged();
        component.Class.Sleep(component);
        Guard(component, static self => self.CallDisabled());
    }

    internal static void Guard(Component component, Action<Component> call)
    {
        try
        {
            call(component);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, component);
        }
    }

    /// <summary>Those that have to wake; scenery that arrived before its scene is awake already.</summary>
    static void CollectActive(SceneObject at, List<Component> into)
    {
        foreach (var component in at.Components)
            if (!component.IsOn)
                into.Add(component);
        foreach (var child in at.Children)
            if (child.Active)
                CollectActive(child, into);
    }

    static void CollectAll(SceneObject at, List<Component> into)
    {
        foreach (var component in at.Components)
            into.Add(component);
        foreach (var child in at.Children)
            CollectAll(child, into);
    }

    static void SortByOrder(List<Component> batch)
    {
        foreach (var component in batch)
            GroupOf(component.Class.Order).Add(component);
        batch.Clear();
        foreach (var (_, group) in groups)
        {
            batch.AddRange(group);
            Return(group);
        }
        groups.Clear();
    }

    static List<Component> GroupOf(int order)
    {
        var place = 0;
        while (place < groups.Count && groups[place].Order < order)
            place++;
        if (place == groups.Count || groups[place].Order > order)
            groups.Insert(place, (order, Borrow()));
        return groups[place].Group;
    }

    // Hooks may activate or destroy other trees, so these lists nest.
    static List<Component> Borrow() => spareLists.TryPop(out var list) ? list : new(512);

    static void Return(List<Component> list)
    {
        if (list.Capacity > LargestSpare)
            return;
        list.Clear();
        spareLists.Push(list);
    }
}
