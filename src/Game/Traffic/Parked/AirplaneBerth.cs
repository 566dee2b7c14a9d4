namespace App.Spawn;

/// <summary>Where an aeroplane of the dock stands. One that is lost is replaced by its like after a while.</summary>
sealed class AirplaneBerth
{
    /// <summary>Seconds.</summary>
    const float Absence = 60;

    readonly DurationTimer absence = new();
    readonly SceneObject template;
    AirplaneController plane;

    public AirplaneBerth(AirplaneController plane)
    {
        (this.plane, template) = (plane, plane.Object.Copy());
        (Position, Rotation) = (plane.Transform.Position, plane.Transform.Rotation);
    }

    public Vector3 Position { get; }

    public Quaternion Rotation { get; }

    public Bounds Room => template.Find<AirplaneController>()!.Bounds;

    /// <summary>Its aeroplane has been gone for long enough. To be asked again and again.</summary>
    public bool IsOverdue()
    {
        if (plane.Exists())
            absence.Stop();
        else if (!absence.Running())
            absence.Run(Absence);
        return absence.Done();
    }

    public AirplaneController Replace()
    {
        plane = template.Instantiate(Position, Rotation).Find<AirplaneController>()!;
        plane.Initialize(enableDistanceDestroy: false);
        return plane;
    }
}
