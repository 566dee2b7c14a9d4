namespace Engine.Animation;

/// <summary>How a movement carries the whole person on: metres in the person's own axes, and degrees to the right.</summary>
internal readonly record struct RootStep(Vector3 Move, float Turn)
{
    /// <summary>One after the other.</summary>
    public static RootStep operator +(RootStep first, RootStep then) => first.Turn == 0
        ? new(first.Move + then.Move, then.Turn)
        : new(first.Move + Vector3.Transform(then.Move, Maths.Euler(0, first.Turn)), first.Turn + then.Turn);

    public static RootStep operator *(RootStep step, float weight) => new(step.Move * weight, step.Turn * weight);
}
