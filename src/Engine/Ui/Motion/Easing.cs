namespace Engine.Ui;

/// <summary>How a movement gathers and loses speed.</summary>
public enum Easing
{
    Linear,

    /// <summary>Starts fast and settles: for what comes in.</summary>
    Out,

    /// <summary>Starts slowly: for what goes away.</summary>
    In,
    InOut,

    /// <summary>Shoots a little beyond the end and comes back.</summary>
    Spring,
}

public static class Easings
{
    /// <summary>Maps the elapsed part, 0 to 1, to the part of the way.</summary>
    public static float At(this Easing easing, float part)
    {
        const float overshoot = 1.7f;
        var left = 1 - part;
        return easing switch
        {
            Easing.Out => 1 - left * left * left,
            Easing.In => part * part * part,
            Easing.InOut => Maths.SmoothStep(part),
            Easing.Spring => 1 - left * left * (left * (overshoot + 1) - overshoot),
            _ => part,
        };
    }
}
