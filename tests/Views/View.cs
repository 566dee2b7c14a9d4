using App;
using App.Core;

namespace Views;

/// <summary>Something that someone does while a view plays.</summary>
public delegate void Step(Stage stage);

/// <summary>
/// A scene, played by a script that reads like a list, with pictures of it. A view fails when an error was logged or a
/// picture is empty. It is found by its class name: YardView is played by <c>./look yard</c>.
/// </summary>
public abstract class View
{
    public string Name => GetType().Name.Replace("View", "").ToLowerInvariant();

    public abstract string Scene { get; }

    public abstract IReadOnlyList<Step> Steps { get; }

    /// <summary>The city celebrates feasts; this is a day without any.</summary>
    public virtual DateTime Day => new(2026, 5, 1, 12, 0, 0);

    protected static Step Wait(float seconds) => stage => stage.Play(seconds);

    /// <summary>Goes on, whatever is missing, after so many seconds of the game.</summary>
    protected static Step Await(Func<bool> condition, float seconds, Action? everyFrame = null) => stage =>
    {
        for (var time = 0f; !condition() && time < seconds; time += Time.PhysicsStep)
        {
            everyFrame?.Invoke();
            stage.Play(Time.PhysicsStep);
        }
    };

    protected static Step Press(Key key, float seconds = 0.1f) => stage =>
    {
        stage.Hands.Hold(key);
        stage.Play(seconds);
        stage.Hands.Release(key);
    };

    /// <summary>Keeps a key down during the steps that follow.</summary>
    protected static Step Hold(Key key) => stage => stage.Hands.Hold(key);

    protected static Step Release(Key key) => stage => stage.Hands.Release(key);

    /// <summary>Moves the mouse by so many pixels.</summary>
    protected static Step Look(float right, float up) => stage =>
        stage.Hands.MoveMouse(Input.MousePosition + new Vector2(right, up));

    /// <summary>Turns the camera to a heading as the player does, and waits until it is there.</summary>
    protected static Step Face(float yaw) => stage =>
    {
        const float DegreesPerPixel = 0.16f;
        stage.Play(0.1f);
        var turn = Maths.DeltaAngle(World.FindByTag(Tags.MainCamera)!.Transform.EulerAngles.Y, yaw);
        Look(turn / DegreesPerPixel, 0)(stage);
        stage.Play(0.6f);
    };

    /// <summary>Waits until another scene is there. Scenes are built at a speed of their own, whatever the game's clock says.</summary>
    protected static Step Arrive(string scene) => stage =>
    {
        stage.PlayUntil(() => SceneLoader.ActiveScene.Name == scene && !LoadingScreen.Instance!.IsShown, $"the way to '{scene}'");
        stage.Play(0.5f);
    };

    /// <summary>Sets the player down somewhere else, at rest.</summary>
    protected static Step Put(Vector3 at, float yaw = 0) => _ =>
    {
        var player = World.FindByTag(Tags.Player)!;
        if (player.TryFind(out Body? body))
            body.Velocity = body.AngularVelocity = Vector3.Zero;
        // Off and on again, so that wheels stand still too.
        player.Active = false;
        player.Transform.SetPose(at, Maths.Euler(0, yaw));
        player.Active = true;
    };

    /// <summary>Nora, who would speak to him at the park gate, has nothing for the player any more.</summary>
    protected static Step Uncalled => static _ => World.Find<SaveEntities>()!.PlayerSave.finishedQuests.Add("runawayPages");

    /// <summary>Another shape of the window, from here on.</summary>
    protected static Step Size(int width, int height) => stage => stage.Resize(width, height);

    protected static Step Do(Action action) => _ => action();

    protected static Step Picture(string name) => stage => stage.TakePicture(name);

    /// <summary>Several moments side by side in one picture, to judge a movement.</summary>
    protected static Step Film(string name, int frames, float secondsBetween) => stage =>
        stage.TakeFilm(name, frames, secondsBetween);
}
