using Xunit.Abstractions;
using Xunit.Sdk;

namespace Game.Tests.Running;

/// <summary>
/// With QUICK_TESTS set, the city is not to be had: a test that asks for it is skipped there and then. So nobody has to mark the
/// tests that take long.
/// </summary>
sealed class QuickLane : IMessageBus
{
    static readonly bool isOpen = Environment.GetEnvironmentVariable("QUICK_TESTS") is not null;

    readonly IMessageBus results;

    QuickLane(IMessageBus results) => this.results = results;

    /// <summary>The present test has asked for it, maybe in the middle of a frame, where errors are only logged.</summary>
    static bool lacksCity;

    public static IMessageBus Over(IMessageBus results) => isOpen ? new QuickLane(results) : results;

    public static void CloseCity()
    {
        if (isOpen)
            SceneLoader.Register(SceneNames.GameScene,
                SceneLoader.Scenes.First(static scene => scene.Name == SceneNames.GameScene).Index, Refuse);
    }

    /// <summary>No use in waiting for what won't come.</summary>
    public static void GiveUpWithoutCity()
    {
        if (lacksCity)
            throw new CityIsClosedException();
    }

    public bool QueueMessage(IMessageSinkMessage message)
    {
        if (message is ITestStarting)
            lacksCity = false;
        return results.QueueMessage(message is ITestFailed failed && (lacksCity || IsRefusal(failed))
            ? new TestSkipped(failed.Test, "It needs the whole city.")
            : message);
    }

    public void Dispose()
    {
    }

    static bool IsRefusal(IFailureInformation failed) => failed.ExceptionTypes.Contains(typeof(CityIsClosedException).FullName);

    static IReadOnlyList<Func<SceneObject>> Refuse()
    {
        lacksCity = true;
        throw new CityIsClosedException();
    }

    sealed class CityIsClosedException() : Exception("The quick lane has no city.");
}
