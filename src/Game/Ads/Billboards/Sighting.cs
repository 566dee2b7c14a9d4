namespace App.Util.Ads;

/// <summary>One look at all places, by somebody who stands there and looks that way.</summary>
/// <param name="Reach">Metres, squared.</param>
/// <param name="IsFlat">Heights don't count when places are rated.</param>
readonly record struct Sighting(Vector3 Eye, Vector3 Direction, float Reach, bool IsFlat)
{
    /// <summary>A place that looks away from the camera more than that is none to hang something in.</summary>
    const float MostTurnedAway = 0.3f;

    const float NotSeen = -1;

    public static Sighting By(Camera camera, float distance, bool isFlat)
    {
        var forward = Vector3.Normalize(camera.Transform.Forward);
        return new(camera.Transform.Position, isFlat ? Maths.Flat(forward) : forward, distance * distance, isFlat);
    }

    /// <summary>Up to 3 for a place close by that looks straight back.</summary>
    public float Rate(Transform place)
    {
        var offset = Seen(place.Position) - Seen(Eye);
        var distance = offset.LengthSquared();
        if (distance > Reach)
            return NotSeen;
        var towards = Maths.SafeNormalize(offset);
        var ahead = Vector3.Dot(towards, Direction);
        if (ahead < 0)
            return NotSeen;
        var front = Seen(Vector3.Normalize(place.Forward));
        if (Vector3.Dot(front, Direction) > MostTurnedAway)
            return NotSeen;
        var facing = Vector3.Dot(-towards, front);
        return facing < 0 ? NotSeen : facing + ahead + (distance <= float.Epsilon ? 1 : 1 - distance / Reach);
    }

    /// <summary>As the crow flies, always with heights.</summary>
    public bool Reaches(Vector3 point) => Vector3.DistanceSquared(Eye, point) < Reach;

    Vector3 Seen(Vector3 value) => IsFlat ? Maths.Flat(value) : value;
}
