namespace Content.Clips;

/// <summary>Stepping in any direction while the eyes stay ahead. The hips turn half into the way, the chest does not.</summary>
static class Strafing
{
    public const float Speed = 2.2f;

    /// <param name="haste">How many times as fast as with care.</param>
    public static Motion Anywhere(string name, float haste) => new PlaneBlend("StrafeX", "StrafeY")
    {
        // Hand beams write lower numbers, the hero's own katanas a 2.
        { 0, 0, new Blend("IdleBlend") { { 1, Fighting.Blows.Guard }, { 2, Fighting.Blades.Idle } } },
        { 0, 1, Step(name + "Ahead", 0, haste) }, { 0.7f, 0.7f, Step(name + "AheadRight", 45, haste) },
        { 1, 0, Step(name + "Right", 90, haste) }, { 0.7f, -0.7f, Step(name + "BackRight", 135, haste) },
        { 0, -1, Step(name + "Back", 180, haste) }, { -0.7f, -0.7f, Step(name + "BackLeft", -135, haste) },
        { -1, 0, Step(name + "Left", -90, haste) }, { -0.7f, 0.7f, Step(name + "AheadLeft", -45, haste) },
    };

    /// <param name="angle">Where the way leads, in degrees to the right of ahead.</param>
    static PoseClip Step(string name, float angle, float haste)
    {
        const int Keys = 8;
        // Beyond a right angle people step backwards.
        var hips = (MathF.Abs(angle) <= 90 ? angle : angle - MathF.CopySign(180, angle)) * 0.75f;
        var (aside, ahead) = MathF.SinCos((angle - hips) * Maths.DegreesToRadians);
        var clip = new PoseClip(name, 0.7333f / haste)
        {
            loop = true, velocity = Vector3.Transform(Vector3.UnitZ * Speed * haste, Maths.Euler(0, angle)),
            Steps = { { HumanBone.LeftFoot, 0, 0.5f }, { HumanBone.RightFoot, 0.5f, 1 } },
        };
        for (var i = 0; i < Keys; i++)
        {
            var at = (float)i / Keys;
            clip.Keys.Add(at, new()
            {
                Move = new(0, -0.05f - 0.015f * MathF.Cos(at * 4 * MathF.PI), 0), Hips = new(3, hips),
                Torso = new(6, -hips * 0.85f), Head = new(-5, -hips * 0.15f),
                LeftLeg = Leg(at, -1), RightLeg = Leg((at + 0.5f) % 1, 1),
                LeftArm = Guard(new(54, 12, 106, -22), at), RightArm = Guard(new(40, 8, 132, -26, Shrug: 4), at + 0.25f),
            });
        }
        return clip;

        // The fists stay up and go along with every step.
        static ArmPose Guard(ArmPose arm, float phase) => arm with
        {
            Forward = arm.Forward + 5 * MathF.Sin(phase * 4 * MathF.PI), Elbow = arm.Elbow - 4 * MathF.Sin(phase * 4 * MathF.PI),
        };

        // On the ground in the first half of its round, on its way back to the front in the second.
        LegPose Leg(float phase, int side)
        {
            var swing = MathF.Max(0, phase * 2 - 1) * MathF.PI;
            var reach = swing > 0 ? -MathF.Cos(swing) : 1 - phase * 4;
            var raised = MathF.Sin(swing);
            var knee = 14 + 56 * raised;
            return new(reach * ahead * 20 + knee / 2, 3 + reach * aside * 20 * side, knee, reach * ahead * 14 + 12 * raised, 6,
                14 * raised);
        }
    }
}
