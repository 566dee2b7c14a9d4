namespace Engine.Animation;

/// <summary>Where hands, feet and eyes shall go in this frame, and the bending of the posed body towards it.</summary>
internal sealed class BodyGoals(Func<HumanBone, Transform?> bones)
{
    /// <summary>How far the head turns from where the body looks.</summary>
    const float MostHeadTurn = 80;

    readonly (Vector3 Position, float Reach, Quaternion Rotation, float Turn)[] limbs =
        new (Vector3, float, Quaternion, float)[4];
    Vector3 look;
    float lookWeight;

    public void Clear()
    {
        Array.Clear(limbs);
        lookWeight = 0;
    }

    public void Reach(BodyGoal limb, Vector3 position, float weight) =>
        (limbs[(int)limb].Position, limbs[(int)limb].Reach) = (position, Math.Clamp(weight, 0, 1));

    public void Turn(BodyGoal limb, Quaternion rotation, float weight) =>
        (limbs[(int)limb].Rotation, limbs[(int)limb].Turn) = (rotation, Math.Clamp(weight, 0, 1));

    public void Look(Vector3 at, float weight) => (look, lookWeight) = (at, Math.Clamp(weight, 0, 1));

    public void Apply()
    {
        if (lookWeight > 0)
            TurnHead();
        Apply(BodyGoal.LeftHand, HumanBone.LeftUpperArm, -1);
        Apply(BodyGoal.RightHand, HumanBone.RightUpperArm, -1);
        Apply(BodyGoal.LeftFoot, HumanBone.LeftUpperLeg, 1);
        Apply(BodyGoal.RightFoot, HumanBone.RightUpperLeg, 1);
    }

    /// <param name="upper">The first bone of the limb; the next ones follow in steps of two.</param>
    void Apply(BodyGoal goal, HumanBone upper, int bendSign)
    {
        var (position, reach, rotation, turn) = limbs[(int)goal];
        if (reach == 0 && turn == 0
            || bones(upper).OrNull() is not { } first || bones(upper + 2).OrNull() is not { } second
            || bones(upper + 4).OrNull() is not { } end)
            return;

        var endRotation = end.Rotation;
        var scale = first.WorldScale;
        // Somebody whose body was shrunk to nothing, to hide him, has no arms to bend.
        if (reach > 0 && scale != Vector3.Zero)
        {
            var (upperTurn, lowerTurn) = LimbReach.Solve(
                first.Position, first.Rotation, second.LocalPosition * scale, end.LocalPosition * scale, bendSign,
                Vector3.Lerp(end.Position, position, reach));
            first.Rotation = upperTurn;
            second.LocalRotation = lowerTurn;
        }
        end.Rotation = Quaternion.Slerp(endRotation, rotation, turn);
    }

    void TurnHead()
    {
        if (bones(HumanBone.Neck).OrNull() is not { } neck || bones(HumanBone.Head).OrNull() is not { } head)
            return;
        var turn = Quaternion.Slerp(Quaternion.Identity, Maths.RotateTowards(
            Quaternion.Identity, Maths.FromTo(head.Forward, look - head.Position), MostHeadTurn), lookWeight);
        // The neck takes a part of the turn, and must not carry the head any further.
        var wanted = turn * head.Rotation;
        neck.Rotation = Quaternion.Slerp(Quaternion.Identity, turn, 0.4f) * neck.Rotation;
        head.Rotation = wanted;
    }
}
