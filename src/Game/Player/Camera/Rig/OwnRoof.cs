namespace App.Player;

/// <summary>
/// Lifts the picture over the roof of the hero's own vehicle where a wall presses it against that: who backs up to a house sees
/// along his roof, not out of his boot.
/// </summary>
sealed class OwnRoof
{
    /// <summary>Metres above the roof, and before a side of the vehicle where it begins to rise.</summary>
    const float Clearance = 0.5f, Approach = 2.5f;

    /// <summary>So much higher it rises for each metre that it lacks behind the vehicle, and at most; less over a small one.</summary>
    const float Rise = 0.55f, Highest = 2.2f;

    /// <summary>
    /// Degrees below the middle of the picture down to which his vehicle is in it, fewer on a steep heap, and the steepest view for its
    /// sake; over a roof that is longer than high he has to see the street before it, too.
    /// </summary>
    const float InPicture = 22, OnHeap = 16, Steepest = 60, SteepestOverRoof = 30;

    /// <summary>How far its nose points up or down on a steep heap, as a sine.</summary>
    const float Heap = 0.3f;

    /// <summary>Metres; no car or van is as high.</summary>
    const float Tall = 3.5f;

    /// <summary>How fast it gets there, and sinks again.</summary>
    const float RisingRate = 3, SinkingRate = 4;

    Transform? vehicle;
    Bounds hull;
    float lift, rise;

    /// <summary>Metres by which a ceiling keeps it lower. Where that ends, it doesn't leap up.</summary>
    float held;

    /// <summary>Null on foot.</summary>
    public Transform? Vehicle
    {
        get => vehicle;
        set
        {
            if (value == vehicle)
                return;
            vehicle = value;
            if (value.Exists())
                hull = HullOf(value);
        }
    }

    /// <summary>
    /// Somebody there is still in it or on it, though he may just have got out. Beside a mech or below a rotor he only stands, and sees it
    /// as any other thing.
    /// </summary>
    public bool Covers(Vector3 point) =>
        vehicle.Exists() && hull.Extents.Y * 2 < Tall && HeightOver(point, 0.2f, Clearance) > 0;

    /// <param name="lacking">Metres that it would be farther back without a wall.</param>
    public Vector3 Over(Vector3 eye, float lacking)
    {
        // Out of the vehicle at once, higher up gently.
        rise = Maths.Lerp(rise, MathF.Min(lacking * Rise, MathF.Min(Highest, hull.Extents.Z)), RisingRate * Time.Delta);
        var (least, needed) = vehicle.Exists()
            ? (HeightOver(eye, Approach, Clearance), HeightOver(eye, Approach, Clearance + rise)) : default;
        lift = MathF.Max(needed, Maths.Lerp(lift, needed, SinkingRate * Time.Delta));
        held = Maths.Lerp(held, 0, RisingRate * Time.Delta);
        if (lift < 0.001f)
            return eye;
        // Thinner than the eye, which touches the wall that pressed it here.
        var free = CameraObstacles.Room(eye, Vector3.UnitY, MathF.Max(least, lift - held), CameraObstacles.Radius / 2);
        held = MathF.Max(0, lift - free);
        return eye + Vector3.UnitY * free;
    }

    /// <summary>From close above one would look away over the vehicle, so the view sinks as well.</summary>
    /// <param name="pitch">That the player has chosen, in degrees.</param>
    /// <param name="hero">Where he is if he doesn't sit in it: he may lie at its door.</param>
    public float Lower(float pitch, Vector3 eye, Vector3 ahead, Vector3? hero)
    {
        if (!vehicle.Exists())
            return pitch;
        var way = (hero ?? vehicle.TransformPoint(new(0, hull.Center.Y, 0))) - eye;
        var down = MathF.Atan2(-way.Y, Vector3.Dot(way, ahead)) * Maths.RadiansToDegrees;
        // What is left of a tank is no vehicle any more.
        var isUnderRoof = hero is null && hull.Extents.Z > hull.Extents.Y
            && vehicle.Object.Find<VehicleComponents>().OrNull() is { IsOpen: false };
        var lowest = Maths.Lerp(InPicture, OnHeap, MathF.Min(1, MathF.Abs(vehicle.Forward.Y) / Heap));
        return MathF.Max(pitch, MathF.Min(down - lowest, isUnderRoof ? SteepestOverRoof : Steepest));
    }

    /// <summary>What lacks to the height of the roof, whichever side of the vehicle is up; less towards the end of the margin.</summary>
    float HeightOver(Vector3 eye, float margin, float clearance)
    {
        var place = Vector3.Abs(vehicle!.InverseTransformPoint(eye) - hull.Center);
        var up = Vector3.Abs(vehicle.InverseTransformDirection(Vector3.UnitY));
        var inside = hull.Extents + new Vector3(margin) - place;
        var aside = up.Y >= MathF.Max(up.X, up.Z) ? MathF.Min(inside.X, inside.Z)
            : up.X >= up.Z ? MathF.Min(inside.Y, inside.Z) : MathF.Min(inside.X, inside.Y);
        var roof = vehicle.TransformPoint(hull.Center).Y + Vector3.Dot(up, hull.Extents) + clearance;
        return MathF.Max(0, roof - eye.Y) * Maths.SmoothStep(Math.Clamp(aside / margin, 0, 1));
    }

    static Bounds HullOf(Transform vehicle)
    {
        Matrix4x4.Invert(vehicle.LocalToWorld, out var toLocal);
        var corners = new List<Vector3>();
        foreach (var renderer in vehicle.Object.FindAllBelow<MeshRenderer>())
            if (renderer.mesh is { } mesh)
            {
                var bounds = mesh.Bounds.Transformed(renderer.Transform.LocalToWorld * toLocal);
                corners.AddRange([bounds.Min, bounds.Max]);
            }
        return corners.Count > 0 ? Bounds.Of([.. corners]) : default;
    }
}
