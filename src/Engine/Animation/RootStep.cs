namespace Engine.Animation;

/// <summary>How a movement carries the whole person on: metres in the person's own axes, and degrees to the right.</summary>
internal readonly record struct RootStep(Vector3 Move, float Turn)
{
    public static RootStep operator +(RootStep first, RootStep then) =>
        new(first.Move + (first.Turn == 0 ? then.Move : Vector3.Transform(then.Move, Maths.Euler(0, first.Turn))), first.Turn + then.Turn);

    public static RootStep operator *(RootStep step, float weight) => new(step.Move * weight, step.Turn * weight);
}
