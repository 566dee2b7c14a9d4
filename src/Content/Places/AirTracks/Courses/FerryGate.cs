namespace Content.Places.AirTracks.Courses;

/// <summary>Keeps cars on a ferry until it is across, and tells them so.</summary>
sealed class FerryGate : Component
{
    /// <summary>Degrees by which the bars rise, and seconds until they are up.</summary>
    const float Open = 80, SecondsToOpen = 0.5f;

    /// <summary>Metres from the far side at which one can drive on.</summary>
    const float Step = 0.4f;

    public Transform farSide = null!, leftBar = null!, rightBar = null!;

    /// <summary>What stops a car, and what is seen meanwhile and afterwards.</summary>
    public SceneObject barrier = null!, stopSign = null!, goSign = null!;

    float opened;

    protected override void OnFrame()
    {
        var isAcross = Vector3.Distance(Transform.Position, farSide.Position) < Step;
        (barrier.Active, stopSign.Active, goSign.Active) = (!isAcross, !isAcross, isAcross);
        opened = Maths.MoveTowards(opened, isAcross ? 1 : 0, Time.Delta / SecondsToOpen);
        (leftBar.LocalRotation, rightBar.LocalRotation) = (Maths.Euler(0, 0, Open * opened), Maths.Euler(0, 0, -Open * opened));
    }
}
