using System.Diagnostics;

namespace Engine.Scenes;

/// <summary>
/// A named place in the scene tree that carries components. Built with <c>new</c> it is dormant (a template or a part of a
/// scene in the making): nothing on it runs until it is placed in the world.
/// </summary>
[DebuggerDisplay("{Name}")]
public sealed class SceneObject : EngineObject
{
    string tag = "";
    bool active = true;
    bool destroyed;
    Callbacks heard;
    int heardFor = -1;

    public SceneObject(string name = "")
    {
        Name = name;
        Transform = new Transform(this);
        Components = new ComponentList(this);
        Children = new ChildList(this);
    }

    public string Name { get; set; }

    public int Layer { get; set; }

    public Transform Transform { get; }

    public ComponentList Components { get; }

    public ChildList Children { get; }

    public SceneObject? Parent { get; private set; }

    /// <summary>Placed in the world. A live object can still be inactive; then its components have not woken yet.</summary>
    public bool IsLive { get; internal set; }

    /// <summary>Survives a change of scene; set by <see cref="SceneLoader.KeepAcrossScenes"/> on a root.</summary>
    internal bool IsKept { get; set; }

    /// <summary>When its scene ends, this root is still there for the last words of all the others.</summary>
    public bool EndsLast { get; init; }

    /// <summary>It has been reported for a number that is none.</summary>
    internal bool HasOddNumbers { get; set; }

    /// <summary>Rises when a component on it or below it wakes or sleeps, or a part of it comes or goes.</summary>
    internal int PartsVersion { get; private set; }

    /// <summary>Rises with every object that enters the world: the order in which whole-scene look-ups answer.</summary>
    internal long Serial { get; set; }

    public override SceneObject Object => this;

    public override bool IsDestroyed => destroyed;

    public string Tag
    {
        get => tag;
        set
        {
            if (tag == value)
                return;
            if (IsLive)
                World.ForgetTag(this);
            tag = value;
            if (IsLive)
                World.RememberTag(this);
        }
    }

    /// <summary>The object's own flag. Its components wake or sleep inside the assignment.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value)
                return;
            active = value;
            if (IsLive)
                Life.ActivityChanged(this);
        }
    }

    public bool ActiveInHierarchy
    {
        get
        {
            for (var at = this; at is not null; at = at.Parent)
                if (!at.active)
                    return false;
            return !destroyed;
        }
    }

    public SceneObject Root
    {
        get
        {
            var at = this;
            while (at.Parent is { } above)
                at = above;
            return at;
        }
    }

    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            var siblings = Siblings;
            if (siblings.Remove(this))
                siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
        }
    }

    List<SceneObject> Siblings => Parent is { } above ? above.Children.items : World.RootList;

    public T Add<T>() where T : Component, new()
    {
        var component = new T();
        Components.Add(component);
        return component;
    }

    public bool IsBelow(SceneObject other)
    {
        for (var at = this; at is not null; at = at.Parent)
            if (at == other)
                return true;
        return false;
    }

    /// <summary>A parent that is destroyed counts as none.</summary>
    public void SetParent(SceneObject? parent, bool keepWorldPose = true)
    {
        parent = parent.OrNull();
        if (parent is not null && parent.IsBelow(this))
            throw new InvalidOperationException($"'{Name}' cannot become a child of '{parent.Name}', which is below it.");
        if (parent == Parent || destroyed)
            return;

        var (position, rotation) = keepWorldPose ? (Transform.Position, Transform.Rotation) : default;
        var scale = keepWorldPose ? Transform.WorldScale : default;
        if (Parent is not null || IsLive)
            Siblings.Remove(this);
        var former = Parent;
        Parent = parent;
        if (parent is not null)
            parent.Children.items.Add(this);
        else if (IsLive)
            World.RootList.Add(this);

        former.OrNull()?.PartsChanged();
        PartsChanged();
        Transform.Invalidate();
        if (keepWorldPose)
        {
            Transform.WorldScale = scale;
            Transform.SetPose(position, rotation);
        }
        if (IsLive)
            Life.ActivityChanged(this);
        else if (parent is { IsLive: true })
            Life.Begin(this);
    }

    /// <summary>Calls the method of that name on every component that has one taking this argument (or none).</summary>
    public void Send(string method, object? argument = null)
    {
        for (var i = 0; i < Components.Count; i++)
            NamedCalls.Call(Components[i], method, argument);
    }

    /// <summary>Finds out beforehand who will hear such a message.</summary>
    internal void Expect(string method, object? argument)
    {
        foreach (var component in Components)
            NamedCalls.Learn(component, method, argument);
    }

    /// <summary>Makes room for so many more children, who will come and go.</summary>
    public void ExpectChildren(int count) => Children.items.EnsureCapacity(Children.Count + count);

    internal void PartsChanged()
    {
        for (var at = this; at is not null; at = at.Parent)
            at.PartsVersion++;
    }

    /// <summary>Some component is on and has one of these callbacks.</summary>
    internal bool Hears(Callbacks callbacks)
    {
        if (heardFor != PartsVersion)
        {
            (heard, heardFor) = (Callbacks.None, PartsVersion);
            foreach (var component in Components)
                if (component.IsOn)
                    heard |= component.Class.Callbacks;
        }
        return (heard & callbacks) != 0;
    }

    /// <summary>Calls one callback on every component that is on and has it. Answers whether there is any.</summary>
    internal bool Tell<T>(Callbacks callback, T about, Action<Component, T> call)
    {
        if (!Hears(callback))
            return false;
        for (var i = 0; i < Components.Count; i++)
        {
            var component = Components[i];
            if (!component.IsOn || !component.Handles(callback))
                continue;
            try
            {
                call(component, about);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, component);
            }
        }
        return true;
    }

    internal void MarkDestroyed() => destroyed = true;

    /// <summary>Takes the object out of its parent's or the world's list; used by destruction only.</summary>
    internal void Detach()
    {
        Siblings.Remove(this);
        if (Parent is null)
            return;
        // Whoever still holds it may ask where it was.
        var (position, rotation) = (Transform.Position, Transform.Rotation);
        Parent = null;
        Transform.SetLocalPose(position, rotation);
    }

    /// <summary>
    /// For a destroyed tree that will not be looked at again. Whoever forgot to let go of one thing in it then holds that thing, and
    /// not the whole scene.
    /// </summary>
    internal void FallApart()
    {
        foreach (var child in Children.items)
        {
            child.FallApart();
            child.Parent = null;
        }
        Children.items.Clear();
        Components.Clear();
    }

    public override string ToString() => Name;
}
