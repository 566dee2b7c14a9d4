namespace App.Agents;

/// <summary>A character whose abilities can grow: the hero and the bosses. Sits on the character's top object.</summary>
[CreationOrder(WakeOrder.Hero)]
public class Agent : Component
{
    readonly List<IAgentComponent> components = new(4);

    /// <summary>Null for characters that only have their given strength.</summary>
    public AttributesManager? Attributes { get; protected set; }

    public Health? Health { get; private set; }

    public RagdollHelper? RagdollHelper { get; private set; }

    /// <summary>A place to hide in, if the character has one.</summary>
    public IHideout? Hideout { get; set; }

    /// <summary>Finds and sets up all parts anew.</summary>
    public void Initialize()
    {
        Health = Find<Health>();
        RagdollHelper = Find<RagdollHelper>();
        OnInitialize();
        components.Clear();
        GetAgentComponents(components);
        foreach (var component in FindAllBelow<IAgentComponent>())
            components.AddUnique(component);
        foreach (var component in components)
            component.Initialize(this);
        OnInitialized();
    }

    public T? GetAgentComponent<T>() where T : class => components.OfType<T>().FirstOrDefault();

    public bool IsInHideout() => Hideout.Exists() && Hideout.IsValid(this);

    protected override void OnCreated() => Initialize();

    protected override void OnFrame()
    {
        Attributes?.Update(Time.Delta);
        OnUpdate(Time.Delta);
    }

    protected virtual void OnInitialized() { }

    protected virtual void OnUpdate(float deltaTime) { }

    protected virtual void OnInitialize() { }

    /// <summary>Adds what must be set up before the parts on the character's objects.</summary>
    protected virtual void GetAgentComponents(List<IAgentComponent> components) { }
}
