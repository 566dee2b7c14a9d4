namespace App.Minigames;

/// <summary>The voice of the evening. It never says the same twice in a row, and rarely interrupts itself.</summary>
public sealed class Announcer : Component
{
    const int ReadyCall = 0, FightCall = 1;

    /// <summary>The call to get ready, and the one to fight.</summary>
    public AudioClip[] fightCountingClips = [];

    /// <summary>For whoever falls or begins a combo: on the right side, and on the left one, which is the hero's.</summary>
    public AudioClip[] successClips = [], failClips = [];
    public AudioClip[] endFightSuccessClips = [], endFightFailClips = [];
    public AudioClip[] playerEnteringClips = [], enemyEnteringClips = [], npcEnteringClips = [];

    int lastFailClipID = -1, lastSuccessClipID = -1, lasteEnteringRingClipID = -1;

    AudioSource Source => Find<AudioSource>()!;

    public void PlayAreYouReady() => SayInTurn(fightCountingClips[ReadyCall]);

    public void PlayFight() => SayInTurn(fightCountingClips[FightCall]);

    public void PlayPlayerEnteringRingClip() => Say(Chance.Of(playerEnteringClips));

    public void PlayEnemyEnteringRingClip() => Say(Chance.Of(enemyEnteringClips));

    public void PlayNPCEnteringRingClip()
    {
        if (IsNews(npcEnteringClips, ref lasteEnteringRingClipID))
            Say(npcEnteringClips[lasteEnteringRingClipID]);
    }

    public void PlaySuccessClip()
    {
        if (!Source.IsPlaying && IsNews(successClips, ref lastSuccessClipID))
            Say(successClips[lastSuccessClipID]);
    }

    public void PlayFailClip()
    {
        if (!Source.IsPlaying && IsNews(failClips, ref lastFailClipID))
            Say(failClips[lastFailClipID]);
    }

    public void PlayEndSuccessClip() => Say(Chance.Of(endFightSuccessClips));

    public void PlayEndFailClip() => Say(Chance.Of(endFightFailClips));

    /// <summary>Draws one of the calls. If it is the last one again, nothing is said.</summary>
    static bool IsNews(AudioClip[] calls, ref int last)
    {
        var drawn = Chance.Range(0, calls.Length);
        var isNews = drawn != last;
        last = drawn;
        return isNews;
    }

    void SayInTurn(AudioClip call)
    {
        if (!Source.IsPlaying)
            Say(call);
    }

    void Say(AudioClip call)
    {
        Source.clip = call;
        Source.Play();
    }
}
