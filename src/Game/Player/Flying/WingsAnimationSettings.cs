namespace App.Player;

/// <summary>How wings beat in one direction: they flap for a while, glide for a moment, and start over.</summary>
public sealed class WingsAnimationSettings
{
    /// <summary>Seconds of a beat, and the part of it that pushes.</summary>
    public float animationDuration = 1, animationStartForce = 0.5f, animationEndForce = 1;

    /// <summary>Newtons.</summary>
    public float moveForce = 1000;

    /// <summary>Seconds.</summary>
    public float startGlideTimeMin = 5, startGlideTimeMax = 8, glideDelayMin = 1, glideDelayMax = 3;

    float glideDelay, startGlideTime, startGlide, startTime;

    public bool Running { get; private set; }

    public bool IsGliding { get; private set; }

    /// <summary>The wings go down now.</summary>
    public bool CanAddForce => Maths.Repeat(Time.Now - startTime, animationDuration) is var phase
        && phase >= animationStartForce && phase < animationEndForce;

    /// <summary>Asked in every step: whether the wings are held still; begins and ends that, too.</summary>
    public bool Glide
    {
        get
        {
            if (IsGliding && Time.Now >= startGlide + glideDelay)
            {
                Begin();
                IsGliding = false;
            }
            if (!IsGliding && Time.Now >= startTime + startGlideTime)
                (IsGliding, startGlide) = (true, Time.Now);
            return IsGliding;
        }
    }

    public void Begin()
    {
        glideDelay = Chance.Range(glideDelayMin, glideDelayMax);
        startGlideTime = Chance.Range(startGlideTimeMin, startGlideTimeMax);
        startTime = Time.Now;
        Running = true;
    }

    public void End() => (startGlide, startTime, IsGliding, Running) = (0, 0, false, false);
}
