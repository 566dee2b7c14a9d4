namespace App.AI;

/// <summary>Whoever stands about and has his hands free waves to the hero who comes by, unless the police want him.</summary>
sealed class Greeting(PastimeAIModule person, Activity activity)
{
    /// <summary>Metres to the hero, and degrees to either side from where somebody looks.</summary>
    const float Distance = 4.5f, Sight = 70;

    /// <summary>Seconds of a wave, until somebody who has seen him looks again, and between two greetings.</summary>
    const float Wave = 2.4f, ShortestWait = 0.5f, Pause = 45;

    static readonly NameHash wave = "Base Layer.WaitMachine.Wave";

    readonly DurationTimer timer = new();

    public void Update()
    {
        if (timer.InProgress())
            return;
        timer.Run(ShortestWait);
        if (!activity.IsFreeHanded || !person.SeesHero(Distance, Sight, out _))
            return;
        // Some only look.
        timer.Run(Pause);
        if (Chance.OneIn(2))
            activity.Interrupt(wave, Wave);
    }
}
