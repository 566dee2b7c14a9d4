namespace App.Player;

/// <summary>
/// Where the camera goes when a wall at the hero's back leaves it no room behind him: up along the wall and to the side, from where it sees
/// him and what is before him.
/// </summary>
sealed class Perch
{
    /// <summary>Metres behind him that are too few, and enough again.</summary>
    const float Tight = 0.9f, Roomy = 1.4f;

    /// <summary>Seconds for which it may be tight, as when he runs past something; and how fast the camera goes there and back.</summary>
    const float Patience = 0.3f, Rate = 2.5f;

    /// <summary>Metres over his head and to the side of it, and the least of both with which he is in the picture.</summary>
    const float Up = 0.4f, Aside = 2.8f, Least = 0.9f;

    /// <summary>Before him to where it looks, as a share of its way to him, and metres below his head.</summary>
    const float Ahead = 0.25f, Low = 0.5f;

    /// <summary>Degrees from where the player looks to the ways aside; in a corner only the last ones are free.</summary>
    static readonly float[] ways = [90, -90, 65, -65, 40, -40];

    float tightFor, share, way;

    public bool IsOn => share > 0;

    /// <param name="head">Of whoever is followed.</param>
    /// <param name="room">Behind him, in metres.</param>
    /// <param name="isWanted">Not at the wheel, nor in the water.</param>
    /// <param name="isFiring">Whoever fires needs a picture that stays as it is.</param>
    public void Update(Vector3 head, Quaternion view, float room, bool isWanted, bool isFiring, ref Vector3 eye, ref Quaternion rotation)
    {
        tightFor = !isWanted || room > Roomy || isFiring && share == 0 ? 0 : room < Tight || tightFor > 0 ? tightFor + Time.Delta : 0;
        var isTight = tightFor > Patience;
        if (share == 0 && !isTight)
            return;
        var ahead = Maths.SafeNormalize(Maths.Flat(Vector3.Transform(Vector3.UnitZ, view)));
        var over = CameraObstacles.Toward(head, head + Vector3.UnitY * Up);
        var place = Beside(over, ahead, way);
        // The player may have turned until the old way leads into the wall.
        if (share == 0 || Vector3.Distance(place, head) < Least)
            place = Beside(over, ahead, way = FreestWay(over, ahead));
        share = Maths.MoveTowards(share, isTight && Vector3.Distance(place, head) > Least ? 1 : 0, Rate * Time.Delta);
        var goal = head - Vector3.UnitY * Low + ahead * (Ahead * Vector3.Distance(place, head));
        var part = Maths.SmoothStep(share);
        eye = Vector3.Lerp(eye, place, part);
        rotation = Quaternion.Slerp(rotation, Maths.LookRotation(goal - place), part);
    }

    static float FreestWay(Vector3 from, Vector3 ahead)
    {
        const float clearly = 0.25f;
        var (best, reach) = (ways[0], 0f);
        foreach (var way in ways)
            if (Vector3.Distance(from, Beside(from, ahead, way)) is var other && other > reach + clearly)
                (best, reach) = (way, other);
        return best;
    }

    static Vector3 Beside(Vector3 from, Vector3 ahead, float way) =>
        CameraObstacles.Toward(from, from + Vector3.Transform(ahead, Maths.Euler(0, way)) * Aside);
}
