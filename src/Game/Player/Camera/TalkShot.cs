namespace App.Player;

/// <summary>
/// Looks past the hero's shoulder into the face of whoever talks to him. The world stands still meanwhile, so the picture moves in real
/// time.
/// </summary>
sealed class TalkShot(Camera camera)
{
    /// <summary>How much of the way there and back it goes in a second.</summary>
    const float Rate = 2;

    /// <summary>Degrees that the picture turns there; farther it cuts, which is easier on the eyes.</summary>
    const float FarthestTurn = 80;

    /// <summary>Metres from the hero's neck back and to the side, from where his shoulder shows and hides nobody.</summary>
    const float Back = 1.3f, Aside = 0.75f;

    /// <summary>Metres a second to the side.</summary>
    const float Passing = 1;

    /// <summary>Metres from which two people fit into a picture, and that one may be above the other: higher, only hair shows.</summary>
    const float Together = 6, Level = 0.9f;

    /// <summary>
    /// Metres from the face, and degrees beside the way to the hero, to where it looks from if that doesn't do; and metres above it.
    /// </summary>
    static readonly (float Distance, float Angle)[] closer =
        [(2.4f, 20), (2.4f, -20), (1.8f, 0), (1.8f, 35), (1.8f, -35), (1.8f, 65), (1.8f, -65)];
    const float Above = 0.2f;

    /// <summary>
    /// The same for those in a vehicle, at the height of the face: below the roof, and on this side of the panes, which are dark from
    /// outside.
    /// </summary>
    static readonly (float Distance, float Angle)[] inside = [(0.65f, 12), (0.65f, -12)];

    /// <summary>Where the face is in the picture, from its middle to its side and its upper edge: below are the words.</summary>
    const float Right = 0.14f, Up = 0.34f;

    /// <summary>Half the height of what is to be seen around the face, in metres, and of the picture at one metre at most.</summary>
    const float Around = 1.3f, Widest = 0.56f;

    /// <summary>The same around a landmark, and metres above the hero's neck, from where nobody stands before it.</summary>
    const float AroundLandmark = 62, OverHeads = 0.9f;

    /// <summary>Metres from the joint of a head to its face, and about the line of sight that have to be free.</summary>
    const float Face = 0.1f, Width = 0.12f;

    /// <summary>Metres about it that passers-by leave free, if there is such a place: they hide more than a post.</summary>
    const float Girth = 0.45f;

    /// <summary>Cosine of the angle up to which somebody who sits shows the hero his face, and not his ear.</summary>
    const float BeforeHim = 0.5f;

    static readonly RayHit[] hits = new RayHit[16];

    readonly TalkLight light = new();
    SceneObject? speaker;
    Vector3 place, face;
    Quaternion view;
    float share, fieldOfView;
    int shoulder;
    bool isOn, isHanging;

    /// <summary>How much of the hero is to be seen: nothing where he would hang in the air for as long as they talk.</summary>
    public float HeroCover => isHanging ? 1 - Maths.SmoothStep(share) : 1;

    /// <summary>Where nobody can be seen, the picture stays as it is.</summary>
    public void Begin(SceneObject speaker, SceneObject hero)
    {
        face = FaceOf(speaker);
        if ((Choose(speaker, hero, HeadOf(hero), Girth) ?? Choose(speaker, hero, HeadOf(hero), Width)) is not { } chosen)
            return;
        (this.speaker, shoulder, isOn) = (speaker, chosen, true);
        Aim(Around);
        if (Maths.Angle(camera.Transform.Rotation, view) > FarthestTurn)
            share = 1;
    }

    public void Show(Vector3 landmark, SceneObject hero)
    {
        (speaker, shoulder, isOn, face) = (null, 0, true, landmark);
        place = HeadOf(hero) + Vector3.UnitY * OverHeads;
        Aim(AroundLandmark);
        if (Maths.Angle(camera.Transform.Rotation, view) > FarthestTurn)
            share = 1;
    }

    public void End() => isOn = false;

    public void Cancel()
    {
        (isOn, share) = (false, 0);
        light.Shine(face, place, share);
    }

    /// <summary>After the rig has moved, which it only turns, and not at the wheel: so the way back is the shortest.</summary>
    public void Update(CameraRigController rig)
    {
        if (!isOn && share == 0)
            return;
        // He may still be turning to the hero.
        if (isOn && speaker.Exists())
        {
            face = FaceOf(speaker);
            Aim(Around);
        }
        var from = rig.Transform;
        // A driver sees his way again at once.
        share = !isOn && Maths.Angle(from.Rotation, view) > FarthestTurn
            ? 0 : Maths.MoveTowards(share, isOn ? 1 : 0, Rate * Time.RealDelta);
        var part = Maths.SmoothStep(share);
        camera.Transform.SetPose(Vector3.Lerp(from.Position, place, part), Quaternion.Slerp(from.Rotation, view, part));
        camera.fieldOfView = Maths.Lerp(camera.fieldOfView, fieldOfView, part);
        light.Shine(face, place, part);
        // Posts and leaves before him open.
        if (isOn)
            (camera.Subject, camera.SubjectBreadth) = (face, 0);
        if (share == 1 && !rig.IsInside)
            rig.Yaw = Maths.EulerOf(view).Y;
    }

    void Aim(float around)
    {
        var tall = MathF.Min(Widest, around / Vector3.Distance(face, place));
        fieldOfView = 2 * MathF.Atan(tall) * Maths.RadiansToDegrees;
        var angles = Maths.EulerOf(Maths.LookRotation(face - place));
        view = Maths.Euler(angles.X + MathF.Atan(Up * tall) * Maths.RadiansToDegrees,
            angles.Y - shoulder * MathF.Atan(Right * tall * camera.Aspect) * Maths.RadiansToDegrees);
    }

    /// <summary>Answers past which of the hero's shoulders it looks: 1 for the right one, 0 for none.</summary>
    /// <param name="girth">Metres about the line of sight in which nobody else may stand.</param>
    int? Choose(SceneObject speaker, SceneObject hero, Vector3 neck, float girth)
    {
        // Two in a vehicle look ahead.
        var carrier = hero.IsBelow(speaker.Root) && speaker.Root.TryFind<VehicleComponents>(out _) ? speaker.Root : null;
        var way = Maths.SafeNormalize(Maths.Flat(neck - face));
        // Whoever sits does not turn around to somebody beside or behind him.
        var looksAway = carrier.Exists()
            || !speaker.TryFind<TurnsToListener>(out _) && Vector3.Dot(speaker.Transform.Forward, way) < BeforeHim;
        if (looksAway)
            way = (carrier.OrNull() ?? speaker).Transform.Forward;
        var right = Vector3.Cross(way, Vector3.UnitY);
        // Where he comes from, his scarf trails.
        var first = hero.TryFind(out Body? body) && Vector3.Dot(body.Velocity, right) < -Passing ? -1 : 1;
        // In the middle of a jump or a flight.
        isHanging = hero.TryFind(out CharacterControl? legs) && !legs.Grounded;
        if (!looksAway && !isHanging && Vector3.Distance(neck, face) < Together && MathF.Abs(neck.Y - face.Y) < Level)
            foreach (var side in (int[])[first, -first])
                if (TryPlace(neck, way * Back + right * (side * Aside)) && IsFree(speaker, hero, carrier, girth))
                    return side;
        foreach (var (distance, angle) in carrier.Exists() ? inside : closer)
            if (TryPlace(face, Vector3.Transform(way, Maths.Euler(0, angle)) * distance + Vector3.UnitY * (carrier.Exists() ? 0 : Above))
                && IsFree(speaker, hero, carrier, girth))
                return 0;
        return null;
    }

    bool TryPlace(Vector3 from, Vector3 way)
    {
        place = CameraObstacles.Toward(from, from + way);
        return Vector3.Distance(place, from) > way.Length() * 0.8f;
    }

    /// <summary>Nobody and nothing is between.</summary>
    bool IsFree(SceneObject speaker, SceneObject hero, SceneObject? carrier, float girth)
    {
        var way = face - place;
        var count = PhysicsQuery.SphereCastAll(place, Width, way, hits, way.Length(), Layers.Seen, Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (hits[i].Collider is var thing && !CameraObstacles.IsPost(thing) && !thing.Object.IsBelow(speaker)
                && !thing.Object.IsBelow(hero) && !(carrier.Exists() && thing.Object.IsBelow(carrier)))
                return false;
        // Whoever rides past isn't in his own capsule.
        count = PhysicsQuery.SphereCastAll(place, girth, way, hits, way.Length(), Layers.Mask(Layers.Enemy, Layers.Silhouette));
        for (var i = 0; i < count; i++)
            if (ClearSight.PersonOf(hits[i].Collider) is var other && !speaker.IsBelow(other) && !hero.IsBelow(other))
                return false;
        return true;
    }

    static Vector3 FaceOf(SceneObject person) => HeadOf(person) + Vector3.UnitY * Face;

    static Vector3 HeadOf(SceneObject person) =>
        (person.Find<Animator>().OrNull()?.GetBone(HumanBone.Head)).OrNull()?.Position ?? person.Transform.Position + Vector3.UnitY * 1.55f;
}
