namespace App.Player;

/// <summary>How cameras get to where they should stand.</summary>
static class CameraMoves
{
    /// <summary>Metres; what has jumped farther is not chased.</summary>
    const float FarthestChase = 60;

    /// <summary>At once; without a place it stays.</summary>
    public static void SnapTo(this Transform camera, Transform? place)
    {
        if (place.Exists())
            camera.SetPose(place.Position, place.Rotation);
    }

    /// <param name="speed">Metres a second.</param>
    /// <param name="rotationSpeed">Degrees a second.</param>
    public static void GlideTo(this Transform camera, Vector3 position, Quaternion rotation, float speed, float rotationSpeed) =>
        camera.SetPose(Maths.MoveTowards(camera.Position, position, speed * Time.Delta),
            Maths.RotateTowards(camera.Rotation, rotation, rotationSpeed * Time.Delta));

    /// <summary>The view turns by as much of its direction's length as the camera moves.</summary>
    public static void GlideAlong(this Transform camera, Vector3 position, Vector3 forward, float speed)
    {
        camera.Position = Maths.MoveTowards(camera.Position, position, speed * Time.Delta);
        camera.Forward = Maths.MoveTowards(camera.Forward, forward, speed * Time.Delta);
    }

    /// <summary>Makes good a share of the way in each frame, and stays before the walls that are there.</summary>
    /// <param name="place">Hangs on the aircraft.</param>
    public static void FollowFlight(this Transform camera, Transform? place, float smooth)
    {
        camera.Chase(place, smooth);
        if ((place.OrNull()?.Parent).OrNull() is { } aircraft)
            camera.Position = CameraObstacles.Toward(aircraft.Position, camera.Position);
    }

    static void Chase(this Transform camera, Transform? target, float smooth)
    {
        if (!target.Exists())
            return;
        if (Vector3.Distance(camera.Position, target.Position) > FarthestChase)
        {
            camera.SnapTo(target);
            return;
        }
        var part = Time.Delta * smooth;
        camera.Position = Maths.Lerp(camera.Position, target.Position, part);
        camera.Forward = Maths.Lerp(camera.Forward, target.Forward, part);
    }
}
