namespace App.Player;

/// <summary>The breath of a diver. It counts in ticks of 0.3 s.</summary>
sealed class Oxygen
{
    const float TickSeconds = 0.3f, FirstTick = 0.01f;

    readonly DurationTimer timer = new();

    readonly float max;

    public Oxygen(float max) => Current = this.max = max;

    public float Current { get; private set; }

    public bool IsFull => Current >= max;

    public void Refill() => Current = max;

    public void Begin() => timer.Run(FirstTick);

    /// <summary>Answers whether a tick is due.</summary>
    public bool IsDue()
    {
        if (!timer.Done())
            return false;
        timer.Run(TickSeconds);
        return true;
    }

    public void Add(float amount) => Current = Math.Clamp(Current + amount, 0, max);
}
