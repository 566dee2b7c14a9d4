namespace App.Core;

/// <summary>
/// How the parts of a scene find each other. Nothing registers: a service is looked for once a scene and the answer kept,
/// also when there is none.
/// </summary>
public static class ServiceLocator
{
    static readonly Dictionary<Type, IEngineObject?> services = [];
    static readonly Dictionary<Type, object> models = [];

    /// <summary>Lives and dies with the scene; without it everything here starts afresh.</summary>
    static SceneObject? helper;
    static Messages? messages;
    static Camera? camera;

    public static T? Get<T>(bool showError = false) where T : class
    {
        Begin();
        if (!services.TryGetValue(typeof(T), out var service))
            services[typeof(T)] = service = World.Find<T>() as IEngineObject;
        return Answer(typeof(T), service, showError) as T;
    }

    public static IEngineObject? Get(Type type, bool showError = false)
    {
        Begin();
        if (!services.TryGetValue(type, out var service))
            services[type] = service = World.FindAll<Component>().Find(type.IsInstanceOfType);
        return Answer(type, service, showError);
    }

    public static SceneObject? GetGameObject(string tag, bool showError = false)
    {
        var found = World.FindByTag(tag);
        if (showError && !found.Exists())
            Log.Error($"Game object with tag '{tag}' was not found.");
        return found;
    }

    public static List<SceneObject> GetGameObjects(string tag) => World.FindAllByTag(tag);

    /// <summary>What the scene has one of and no object carries; made when first asked for.</summary>
    public static T GetModel<T>(Func<T> make) where T : class
    {
        Begin();
        if (!models.TryGetValue(typeof(T), out var model))
            models[typeof(T)] = model = make();
        return (T)model;
    }

    /// <summary>The scene's bus; null until the scene's first <see cref="Get{T}"/> or <see cref="GetModel{T}"/>.</summary>
    public static Messages? GetMessages() => helper.Exists() ? messages : null;

    /// <summary>Starts the scene's services and messages. Whoever may be the first to speak or listen there calls it before.</summary>
    public static void Begin()
    {
        if (!helper.Exists())
            Init();
    }

    public static void SubscribeMessage(string messageID, object subscriber, Action<object?, object?> callback) =>
        Bus(nameof(SubscribeMessage))?.Subscribe(messageID, subscriber, callback);

    /// <summary>For whoever needs to know no more than that it happened.</summary>
    public static void SubscribeMessage(string messageID, object subscriber, Action callback) =>
        SubscribeMessage(messageID, subscriber, (_, _) => callback());

    public static void SendMessage(string messageID, object? sender, object? data = null) =>
        Bus(nameof(SendMessage))?.Send(messageID, sender, data);

    public static void UnsubscribeMessage(string messageID, object subscriber, Action<object?, object?> callback) =>
        Bus(nameof(UnsubscribeMessage))?.Unsubscribe(messageID, subscriber, callback);

    /// <summary>The main camera. One that was switched off is kept only for as long as no other takes its place.</summary>
    public static Camera? GetCamera() =>
        camera.Exists() && camera.IsActiveAndEnabled ? camera : camera = Camera.Main.OrNull() ?? camera.OrNull();

    static IEngineObject? Answer(Type type, IEngineObject? service, bool showError)
    {
        if (service.Exists())
            return service;
        if (showError)
            Log.Error($"Service '{type.FullName}' was not found.");
        return null;
    }

    static void Init()
    {
        helper = World.Place(new SceneObject("ServiceLocatorHelper") { EndsLast = true });
        services.Clear();
        models.Clear();
        messages = new Messages();
    }

    static Messages? Bus(string request)
    {
        if (GetMessages() is { } bus)
            return bus;
        Log.Warning($"[{request}] request received, but Messages are not initialized.");
        return null;
    }
}
