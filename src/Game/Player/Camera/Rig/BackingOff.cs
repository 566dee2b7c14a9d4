namespace App.Player;

/// <summary>
/// The picture of whoever backs off in a vehicle, or has done so and is still at a wall: it goes past what is behind him at a slant, and
/// looks through what is straight behind him.
/// </summary>
sealed class BackingOff(CameraRigController rig, WallBehind wall)
{
    /// <summary>
    /// How straight a driver backs up to a wall through which he sees, as a cosine; a little less once he does. Of one at a slant he would
    /// see nothing else, and so the picture goes past it. Without room for that, he still sees through one that is rather behind him than
    /// beside him.
    /// </summary>
    const float Straight = 0.91f, StillStraight = 0.87f, RatherBehind = 0.5f;

    /// <summary>Metres behind the eye in which he is about to back up to a wall.</summary>
    const float Lookout = 3;

    /// <summary>Metres by which nobody backs up to a wall from one picture to the next.</summary>
    const float Sudden = 0.8f;

    /// <summary>Metres to the wall behind a driver from where on the picture can go along it, past its sills.</summary>
    public const float OffWalls = 0.6f;

    /// <summary>How much sooner he looks less far down before a wall: of its house there is only the inside to be seen.</summary>
    const float LessDown = 1.5f;

    /// <summary>The share in which the ground behind him appears after a wall, in a second.</summary>
    const float GroundRate = 4;

    float ground;

    /// <summary>Whoever has backed off sees past the wall behind him until he is away from there.</summary>
    public bool LooksThrough { get; private set; }

    /// <summary>The vehicle may have burst since the last frame.</summary>
    public bool IsOn => rig.IsInside && rig.Ridden.Exists()
        && (rig.ActiveMotor.ThroughWalls > 0 || LooksThrough && rig.Camera.OrNull()?.Cut is not null);

    /// <summary>Until the picture has swung past the wall behind a driver, it looks through that.</summary>
    /// <param name="back">From his neck to the eye.</param>
    /// <param name="isWanted">Whoever drives ahead sees past walls as well.</param>
    /// <returns>Degrees by which it looks to the right of where it would.</returns>
    public float PastWalls(WallBeside front, Vector3 neck, Vector3 back, float distance, bool isWanted)
    {
        var vehicle = IsOn ? rig.Ridden!.Transform : null;
        var straightness = vehicle.Exists() ? WallBehind.Straightness(vehicle, back, distance + Lookout) : 0;
        var seen = rig.ActiveMotor.SeesPastBridges ? rig.Ridden.OrNull()?.Transform : vehicle;
        var swing = front.Find(neck, back, distance, seen, vehicle.Exists(),
            isWanted && straightness < (LooksThrough && wall.IsOpen ? StillStraight : Straight));
        LooksThrough = vehicle.Exists() && (front.HasWay ? LooksThrough && wall.IsOpen : straightness >= RatherBehind);
        return swing;
    }

    /// <summary>How far back the eye can go through a wall; null where it stays before it.</summary>
    /// <param name="room">Metres before the wall.</param>
    /// <param name="length">Metres from which the last picture was taken.</param>
    public float? ReachThrough(Vector3 start, Vector3 back, float room, float distance, float length)
    {
        // What turns up behind a driver is seen through, or the picture would leap onto his roof.
        LooksThrough |= IsOn && room < length - Sudden;
        return LooksThrough ? wall.ReachAtWheel(rig.Ridden!.Transform, start, back, room, distance, rig.ActiveMotor.ThroughWalls) : null;
    }

    /// <summary>The share of the ground behind him that can be seen: with a wall at the eye's back there is none.</summary>
    /// <param name="room">Metres before the wall.</param>
    /// <param name="length">Metres from which the picture is taken.</param>
    public float Ground(float room, float length, float distance)
    {
        var seen = LooksThrough && wall.IsOpen ? 1 - LessDown * (1 - room / distance) : MathF.Min(1, length / MathF.Max(1, distance));
        return ground = IsOn ? Maths.Lerp(ground, seen, GroundRate * Time.Delta) : seen;
    }
}
