namespace Content.Dogs;

/// <summary>
/// A leg of a dog as seen from its side: three bones, of which the last one stands on the paw. Places are metres ahead and up.
/// </summary>
/// <param name="Name">That its parts share: F or B, and the side.</param>
/// <param name="Root">Where it joins the trunk, from the middle of that.</param>
/// <param name="Bend">1 for an elbow, which points backwards, and -1 for a knee.</param>
sealed record DogLeg(string Name, Vector2 Root, int Bend, DogLeg.Bone Upper, DogLeg.Bone Lower, DogLeg.Bone Foot)
{
    /// <param name="Lean">Degrees from straight down, above 0 backwards.</param>
    public readonly record struct Bone(float Length, float Lean)
    {
        public Vector2 End => Down(Lean) * Length;
    }

    /// <summary>How far a paw is from where it rests.</summary>
    /// <param name="Lean">Of the bone above it.</param>
    public readonly record struct Paw(float Ahead = 0, float Up = 0, float Lean = 0);

    public bool IsFront => Bend > 0;

    public static DogLeg Front(DogBuild dog, char side) => Standing(dog, "F" + side, dog.Reach, 1, 0.42f, 32, -8, 0.13f);

    public static DogLeg Hind(DogBuild dog, char side) => Standing(dog, "B" + side, -dog.Reach * 1.05f, -1, 0.42f, -30, 38, 0.3f);

    /// <summary>The turns with which it reaches a place, however the trunk stands.</summary>
    public (PartPose Upper, PartPose Lower, PartPose Foot) Reach(PartPose trunk, Paw paw)
    {
        var pitch = trunk.Turn.X;
        var (sin, cos) = MathF.SinCos(pitch * Maths.DegreesToRadians);
        var root = new Vector2(Root.X * cos + Root.Y * sin + trunk.Move.Z, Root.Y * cos - Root.X * sin + trunk.Move.Y);
        var rest = Root + Upper.End + Lower.End + Foot.End;
        var way = rest + new Vector2(paw.Ahead, paw.Up) - Down(paw.Lean) * Foot.Length - root;
        var length = Math.Clamp(way.Length(), MathF.Abs(Upper.Length - Lower.Length) + 0.01f, Upper.Length + Lower.Length - 0.001f);
        var spread = MathF.Acos((Upper.Length * Upper.Length + length * length - Lower.Length * Lower.Length) / (2 * Upper.Length * length))
            / Maths.DegreesToRadians;
        var upper = LeanOf(way) + Bend * spread;
        var lower = LeanOf(way / way.Length() * length - Down(upper) * Upper.Length);
        return (Turned(upper - Upper.Lean - pitch), Turned(lower - Lower.Lean - upper + Upper.Lean),
            Turned(paw.Lean - Foot.Lean - lower + Lower.Lean));
    }

    /// <summary>The bone in the middle is as long as it has to be.</summary>
    /// <param name="paw">Where it rests, metres ahead of the middle of the trunk.</param>
    /// <param name="upperShare">Of the leg's height; so is the other.</param>
    static DogLeg Standing(DogBuild dog, string name, float paw, int bend, float upperShare, float upperLean, float lowerLean,
        float footShare)
    {
        var (upper, foot) = (new Bone(upperShare * dog.Leg, upperLean), new Bone(footShare * dog.Leg, 0));
        var lower = new Bone((dog.Leg + upper.End.Y + foot.End.Y) / MathF.Cos(lowerLean * Maths.DegreesToRadians), lowerLean);
        return new(name, new(paw - upper.End.X - lower.End.X, dog.Leg - dog.Height), bend, upper, lower, foot);
    }

    static PartPose Turned(float pitch) => PartPose.Turned(Maths.DeltaAngle(0, pitch));

    static Vector2 Down(float lean)
    {
        var (sin, cos) = MathF.SinCos(lean * Maths.DegreesToRadians);
        return new(-sin, -cos);
    }

    static float LeanOf(Vector2 way) => MathF.Atan2(-way.X, -way.Y) / Maths.DegreesToRadians;
}
