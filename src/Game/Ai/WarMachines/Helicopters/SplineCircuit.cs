namespace App.AI;

/// <summary>
/// Lets a helicopter fly its rounds only where the hero is, and only while he is badly wanted. It comes and goes where he doesn't look.
/// </summary>
public sealed class SplineCircuit : Component
{
    public SceneObject? spline, vehicle;

    /// <summary>What the next one is made of, after the last was shot down.</summary>
    public SceneObject? template;

    /// <summary>Seconds until then.</summary>
    public float replacementTime = 120;

    /// <summary>Seconds between two looks, and before the next when it has to wait until nobody sees it come or go.</summary>
    const float CheckInterval = 8, SoonAgain = 1;

    /// <summary>Metres on the map.</summary>
    const float Reach = 100;

    /// <summary>Stars that it leaves to the police.</summary>
    const int StarsOfPolice = 2;

    /// <summary>Metres from which on nobody would miss it in the sky, and places on its round where it may begin.</summary>
    const float Visible = 180;
    const int Beginnings = 8;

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
        if (vehicle.Exists())
        {
            // Until it is gone it only watches.
            vehicle.Find<HelicopterAI>().OrNull()?.Enabled = isShown;
            if (vehicle.Active != isShown && !(isShown ? TryBeginUnseen(vehicle) : IsUnseen(vehicle.Transform.Position)))
            {
                checkTimer.Run(SoonAgain);
                return;
            }
        }
        spline.SetActiveSafe(isShown);
        vehicle.SetActiveSafe(isShown);
    }

    static bool IsUnseen(Vector3 place) => !PlayerView.Sees(place, Visible, PlayerView.Car);

    bool TryBeginUnseen(SceneObject helicopter)
    {
        if ((spline.OrNull()?.Find<Spline>()).OrNull() is not { } way || !helicopter.TryFind(out SplineFollower? pilot))
            return true;
        for (var i = 0; i < Beginnings; i++)
            if (way.Length * i / Beginnings is var distance && IsUnseen(way.PositionAt(distance)))
            {
                pilot.Distance = distance;
                return true;
            }
        return false;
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
