namespace App.Util;

/// <summary>Leads an animator's number to its goal at a steady speed. Its owner calls <see cref="Update"/> every frame.</summary>
public sealed class AutoBlend(int hash, float speed, Animator animator)
{
    public float TargetValue { get; private set; } = animator.GetFloat(hash);

    public bool Done { get; private set; } = true;

    public void BlendTo(float value)
    {
        TargetValue = value;
        Done = false;
    }

    public void ForceValue(float value)
    {
        TargetValue = value;
        Done = true;
        animator.SetFloat(hash, value);
    }

    public void Update(float deltaTime)
    {
        if (Done)
            return;
        var value = Maths.MoveTowards(animator.GetFloat(hash), TargetValue, speed * deltaTime);
        Done = value == TargetValue;
        animator.SetFloat(hash, value);
    }
}
