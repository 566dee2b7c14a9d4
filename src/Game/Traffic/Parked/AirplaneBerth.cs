namespace App.Spawn;

/// <summary>Where an aeroplane of the dock stands. One that is lost or left somewhere is replaced by its like after a while.</summary>
sealed class AirplaneBerth
{
    /// <summary>Seconds.</summary>
    const float Absence = 60;

    /// <summary>Metres from its place at which it still stands there.</summary>
    const float Nearby = 15;

    /// <summary>Metres from the player at which it has been left for good.</summary>
    const float Abandoned = 200;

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

    /// <summary>Somewhere else, and nobody is near it.</summary>
    bool IsLeftBehind => Vector3.Distance(plane.Transform.Position, Position) > Nearby
        && ServiceLocator.GetPlayerModel().Transform.OrNull() is { } player
        && Vector3.Distance(plane.Transform.Position, player.Position) > Abandoned;

    /// <summary>Its aeroplane has been gone for long enough. To be asked again and again.</summary>
    public bool IsOverdue()
    {
        if (plane.Exists() && !IsLeftBehind)
            absence.Stop();
        else if (!absence.Running())
            absence.Run(Absence);
        return absence.Done();
    }

    public AirplaneController Replace()
    {
        // The one that was left somewhere goes once the player has left it for good.
        if (plane.Exists())
            plane.EnableDistanceDestroy = true;
        plane = template.Instantiate(Position, Rotation).Find<AirplaneController>()!;
        plane.Initialize(enableDistanceDestroy: false);
        return plane;
    }
}
