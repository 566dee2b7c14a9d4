namespace Content.Places.RingHall.Crowd;

/// <summary>Brings the crowd to its feet one block after the other, in no order: nobody cheers like his neighbour.</summary>
sealed class RandomizeCheerAnimations : Component
{
    const float MAX_DELAY_SECONDS = 0.02f;

    readonly DurationTimer delayTimer = new();
    List<OnlookerBlock> instances = [];
    int iterator;

    protected override void OnCreated()
    {
        instances = FindAllBelow<OnlookerBlock>();
        instances.Shuffle();
        foreach (var block in instances)
            block.Object.Active = false;
        EnableNext();
    }

    protected override void OnFrame()
    {
        if (delayTimer.TryFinish())
            EnableNext();
    }

    void EnableNext()
    {
        if (iterator >= instances.Count)
            return;
        instances[iterator++].Object.Active = true;
        delayTimer.Run(Chance.Range(0, MAX_DELAY_SECONDS));
    }
}
