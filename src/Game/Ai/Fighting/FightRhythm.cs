namespace App.AI;

/// <summary>The beat of a fight: a while of attacks, a short pause, and again. Lengths in seconds.</summary>
sealed class FightRhythm
{
    /// <summary>A combo that has begun is fought to its end.</summary>
    static readonly FloatRange comboDuration = new(2.5f, 3.5f);

    readonly DurationTimer pauseTimer = new(), attackTimer = new();
    FloatRange pause, attack;

    public bool IsPaused => pauseTimer.Running();

    public void Set(FloatRange pause, FloatRange attack) => (this.pause, this.attack) = (pause, attack);

    public void Start()
    {
        pauseTimer.Stop();
        attackTimer.Run(attack.GetRandomValue());
    }

    public void Stop()
    {
        pauseTimer.Stop();
        attackTimer.Stop();
    }

    public void Update()
    {
        if (attackTimer.Done())
        {
            attackTimer.Stop();
            pauseTimer.Run(pause.GetRandomValue());
        }
        else if (pauseTimer.Done())
        {
            Start();
        }
    }

    public void StartCombo()
    {
        pauseTimer.Stop();
        attackTimer.Run(comboDuration.GetRandomValue());
    }
}
