namespace Content.Places.AirTracks.Courses;

/// <summary>The words in which courses are written. Lengths are metres, angles degrees.</summary>
static class Stretches
{
    /// <summary>Bends begin and end gently over so many metres, so that no wheel feels a kink.</summary>
    const float Ease = 16;

    /// <summary>Banks are made for this speed in metres a second, up to the steepest that one can still walk on.</summary>
    const float BankSpeed = 15, SteepestBank = 36;

    const float Gravity = 9.81f;

    /// <summary>As wide as the line of cars.</summary>
    public static Stretch Start => new("Start", 14, _ => Quaternion.Identity) { Landmark = Landmark.Start, Width = Track.StartWidth };

    public static Stretch Checkpoint => new("Checkpoint", 32, _ => Quaternion.Identity) { Landmark = Landmark.Checkpoint };

    public static Stretch Goal => new("Finish", 76, _ => Quaternion.Identity) { Landmark = Landmark.Finish };

    public static Stretch Straight(float length) => new("Straight", length, _ => Quaternion.Identity);

    /// <summary>Nothing but a plank in the sky.</summary>
    public static Stretch Beam(float length, float width = 3) => Straight(length) with { Name = "Beam", Width = width };

    /// <param name="rise">Metres; negative leads down.</param>
    public static Stretch Slope(float rise, float length)
    {
        var (ease, pitch) = (Ease / length, PitchFor(rise, length - Ease));
        return new(rise > 0 ? "Climb" : "Descent", length, part => Maths.Euler(pitch * Plateau(part, ease), 0));
    }

    /// <summary>To the right; negative degrees turn left. More than 360 make a spiral, which has to rise or to fall.</summary>
    public static Stretch Curve(float degrees, float radius, float rise = 0)
    {
        var arc = MathF.Abs(degrees) * Maths.DegreesToRadians * radius;
        var (length, ease, pitch) = (arc + Ease, Ease / (arc + Ease), PitchFor(rise, arc));
        var bank = MathF.Min(SteepestBank, MathF.Atan(BankSpeed * BankSpeed / Gravity / radius) * Maths.RadiansToDegrees);
        return new(MathF.Abs(degrees) > 360 ? "Spiral" : "Curve", length, part => Maths.Euler(
            pitch * Plateau(part, ease), degrees * PlateauSum(part, ease), -MathF.Sign(degrees) * bank * Plateau(part, ease)));
    }

    /// <summary>
    /// Over the top and on, beside the way in. It winds about a slanting axis, so that cars follow it without steering, and is
    /// tighter at the top, where they are slow.
    /// </summary>
    /// <param name="aside">From the way in to the way out, to the right.</param>
    public static Stretch Loop(float radius, float aside)
    {
        const float Tightness = 0.7f;
        var length = MathF.Tau * radius;
        var slant = MathF.Asin(aside / length);
        var axis = new Vector3(-MathF.Cos(slant), 0, -MathF.Sin(slant));
        return new("Loop", length, part => Quaternion.CreateFromAxisAngle(
            axis, MathF.Tau * part - Tightness * MathF.Sin(MathF.Tau * part))) { Landmark = Landmark.Loop };
    }

    /// <summary>Rolling hills.</summary>
    public static Stretch Waves(int count, float height = 1, float length = 46)
    {
        var steepest = MathF.Atan(MathF.PI * height / length) * Maths.RadiansToDegrees;
        return new("Waves", count * length, part => Maths.Euler(-steepest * MathF.Sin(part * count * MathF.Tau), 0));
    }

    /// <summary>A half pipe, or with more curl a tube that is open at the top.</summary>
    public static Stretch Pipe(Stretch way, float radius = 5, float curl = 180) => way with
    {
        Name = curl > 200 ? "Tube" : "Half pipe",
        Width = radius * curl * Maths.DegreesToRadians,
        Curl = curl,
    };

    /// <summary>A ramp, nothing, and a slope to land on. Who comes a little slower or much faster lands on it as well.</summary>
    /// <param name="speed">Metres a second at take-off.</param>
    /// <param name="drop">From the edge of the ramp down to the landing.</param>
    public static Stretch[] Jump(float speed, float drop = 1, float angle = 10)
    {
        const float SlowestShare = 0.85f;
        var (up, ahead) = (MathF.Sin(angle * Maths.DegreesToRadians) * speed * SlowestShare,
            MathF.Cos(angle * Maths.DegreesToRadians) * speed * SlowestShare);
        var seconds = (up + MathF.Sqrt(up * up + 2 * Gravity * drop)) / Gravity;
        // Less steep than the fall ends.
        var slope = 0.7f * MathF.Atan((Gravity * seconds - up) / ahead) * Maths.RadiansToDegrees;
        return
        [
            new("Ramp", 16, part => Maths.Euler(-angle * Maths.SmoothStep(part * 1.3f), 0)) { Road = Palette.Yellow },
            new("Landing", speed * 2.4f, part => Maths.Euler(slope * (1 - Maths.SmoothStep(part)), 0))
            {
                Gap = new(0, -drop, ahead * seconds),
                Road = Palette.Teal,
            },
        ];
    }

    /// <summary>A gap too wide to jump, with a platform that goes to and fro.</summary>
    public static Stretch Ferry(float gap) => Straight(20) with { Gap = new(0, 0, gap), Landmark = Landmark.Ferry };

    static float PitchFor(float rise, float length) => -MathF.Asin(rise / length) * Maths.RadiansToDegrees;

    /// <summary>From 0 to 1 and back, each over a share of the way.</summary>
    static float Plateau(float part, float ease) => Maths.SmoothStep(MathF.Min(part, 1 - part) / ease);

    /// <summary>How much of the plateau's area has been passed, 0 to 1.</summary>
    static float PlateauSum(float part, float ease)
    {
        if (part > 0.5f)
            return 1 - PlateauSum(1 - part, ease);
        var risen = MathF.Min(part / ease, 1);
        return (ease * risen * risen * risen * (1 - risen / 2) + MathF.Max(0, part - ease)) / (1 - ease);
    }
}
