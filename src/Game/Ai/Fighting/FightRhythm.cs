namespace App.AI;

/// <summary>
/// The beat of a fight: a while of attacks, a short pause in which the other has his turn, and again. Lengths in seconds.
/// </summary>
sealed class FightRhythm
{
    /// <summary>A combo that has begun is fought to its end.</summary>
    static readonly FloatRange comboDuration = new(2.5f, 3.5f);

    /// <summary>For whoever gets up, to run or to raise his fists.</summary>
    const float HeadStart = 1;

    readonly DurationTimer pauseTimer = new(), attackTimer = new();
    FloatRange pause, attack;
    bool isCombo;

    public bool IsPaused => pauseTimer.Running();

    public void Set(FloatRange pause, FloatRange attack) => (this.pause, this.attack) = (pause, attack);

    public void Start()
    {
        pauseTimer.Stop();
        attackTimer.Run(attack.GetRandomValue());
        isCombo = false;
    }

    public void Stop()
    {
        pauseTimer.Stop();
        attackTimer.Stop();
    }

    public void Update()
    {
        if (attackTimer.TryFinish())
            pauseTimer.Run(pause.GetRandomValue());
        else if (pauseTimer.Done())
        {
            Start();
        }
    }

    /// <summary>As long as the other lies, it is his turn next.</summary>
    public void LetGetUp()
    {
        attackTimer.Stop();
        pauseTimer.Run(HeadStart);
    }

    /// <summary>One after the other without a pause would leave nobody the chance to strike back.</summary>
    public void StartCombo()
    {
        if (isCombo)
            return;
        isCombo = true;
        pauseTimer.Stop();
        attackTimer.Run(comboDuration.GetRandomValue());
    }
}
