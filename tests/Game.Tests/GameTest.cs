using System.Runtime.CompilerServices;
using Content.Boot;

[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Game.Tests;

/// <summary>A game just started for the first time, in an empty scene, that the test moves on by hand.</summary>
public abstract class GameTest : IDisposable
{
    static GameTest() => Resources.Register(typeof(Editions).Assembly);

    protected GameTest()
    {
        GameRun.Begin();
        Time.IsScripted = true;
        Chance.Seed(1);
        Preferences.DeleteAll();
        StartEdition(Editions.Shipped);
    }

    protected LogRecorder Log { get; } = new();

    protected static void StartEdition(GameConfigAsset edition)
    {
        GameRun.Begin();
        GameConfigProvider.Instance.Initialize(edition);
    }

    /// <summary>Puts an object with this component into the scene.</summary>
    protected static T Place<T>(T component, string tag = "") where T : Component
    {
        World.Place(new SceneObject(typeof(T).Name) { Tag = tag, Components = { component } });
        return component;
    }

    protected static void Run(float seconds)
    {
        for (var frame = 0; frame < seconds / Time.PhysicsStep; frame++)
            Loop.Frame(Time.PhysicsStep);
    }

    protected static void RunUntil(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string awaited = "") =>
        Patience.Play(condition, () => Loop.Frame(Time.PhysicsStep), awaited);

    /// <summary>As if the game went on to the next scene.</summary>
    protected static void ChangeScene() => World.EndScene(World.Roots);

    public virtual void Dispose()
    {
        Log.Dispose();
        World.Reset();
        Clock.Source = TimeProvider.System;
        GC.SuppressFinalize(this);
    }
}
