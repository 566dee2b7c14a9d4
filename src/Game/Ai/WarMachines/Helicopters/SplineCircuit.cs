namespace App.AI;

/// <summary>Lets a helicopter fly its rounds only where the hero is, and only while he is badly wanted.</summary>
public sealed class SplineCircuit : Component
{
    public SceneObject? spline, vehicle;

    /// <summary>What the next one is made of, after the last was shot down.</summary>
    public SceneObject? template;

    /// <summary>Seconds until then.</summary>
    public float replacementTime = 120;

    /// <summary>Seconds between two looks.</summary>
    const float CheckInterval = 8;

    /// <summary>Metres on the map.</summary>
    const float Reach = 100;

    /// <summary>Stars that it leaves to the police.</summary>
    const int StarsOfPolice = 2;

    readonly DurationTimer checkTimer = new(), replacementTimer = new();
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
        if (!vehicle.Exists() && template.Exists())
            Replace(template);
        var isShown = Maths.Flat(player.Position - Transform.Position).Length() < Reach && crimeManager.starCount > StarsOfPolice;
        spline.SetActiveSafe(isShown);
        vehicle.SetActiveSafe(isShown);
    }

    void Replace(SceneObject template)
    {
        if (!replacementTimer.Running())
            replacementTimer.Run(replacementTime);
        if (!replacementTimer.TryFinish())
            return;
        vehicle = template.Copy();
        vehicle.Active = false;
        vehicle.Find<SplineFollower>().OrNull()?.spline = spline.OrNull()?.Find<Spline>();
        vehicle.SetParent(Object, keepWorldPose: false);
    }
}
