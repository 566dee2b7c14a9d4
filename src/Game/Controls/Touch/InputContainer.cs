namespace App.GUI.InputHandling;

/// <summary>Brings the on-screen controls of a scene and those who ask for them together, by name.</summary>
[CreationOrder(WakeOrder.Controls)]
public sealed class InputContainer : Component
{
    readonly Dictionary<string, ButtonHandler> buttonHandlers = [];
    readonly Dictionary<string, Axes2Handler> axes2Handlers = [];

    /// <summary>Without a name, one that nobody else can reach.</summary>
    public ButtonHandler GetButtonHandler(string name) => Get(buttonHandlers, name);

    /// <summary>Without a name, one that nobody else can reach.</summary>
    public Axes2Handler GetAxes2Handler(string name) => Get(axes2Handlers, name);

    protected override void OnCreated() => InputUtils.Initialize();

    static T Get<T>(Dictionary<string, T> handlers, string name) where T : new()
    {
        if (name == "")
            return new();
        if (!handlers.TryGetValue(name, out var handler))
            handlers[name] = handler = new();
        return handler;
    }
}
