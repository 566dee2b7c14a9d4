namespace App.AI;

/// <summary>Lets a helicopter fly its rounds only where the hero is, and only while he is badly wanted.</summary>
public sealed class SplineCircuit : Component
{
    public SceneObject? spline, vehicle;

    /// <summary>Seconds between two looks.</summary>
    const float CheckInterval = 8;

    /// <summary>Metres on the map.</summary>
    const float Reach = 100;

    /// <summary>Stars that it leaves to the police.</summary>
    const int StarsOfPolice = 2;

    readonly DurationTimer checkTimer = new();
    CrimeManager? crimeManager;
    Transform? player;

    protected override void OnCreated()
    {
        crimeManager = ServiceLocator.Get<CrimeManager>(showError: true);
        player = ServiceLocator.GetGameObject(Tags.Player).OrNull()?.Transform;
        checkTimer.FakeDone(CheckInterval);
    }

    protected override void OnFrame()
    {
        if (!checkTimer.Done() || !player.Exists() || !crimeManager.Exists())
            return;
        checkTimer.Run(CheckInterval);
        var isShown = Maths.Flat(player.Position - Transform.Position).Length() < Reach && crimeManager.starCount > StarsOfPolice;
        spline.SetActiveSafe(isShown);
        vehicle.SetActiveSafe(isShown);
    }
}
