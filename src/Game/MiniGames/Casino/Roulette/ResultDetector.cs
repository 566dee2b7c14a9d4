namespace RouletteGame;

/// <summary>Lies in a pocket and calls its number when the ball has come to rest there.</summary>
public sealed class ResultDetector : Component
{
    /// <summary>Physics steps on end.</summary>
    const int StepsToRest = 101;

    public int result;

    bool hitting;
    int hitTime;

    protected override void OnTriggerEnter(Contact contact) => hitting |= IsBall(contact);

    protected override void OnTriggerExit(Contact contact) => hitting &= !IsBall(contact);

    protected override void OnPhysicsStep()
    {
        hitTime = hitting && ResultManager.Instance.spinning ? hitTime + 1 : 0;
        if (hitTime == StepsToRest)
            ResultManager.Instance.SetResult(result);
    }

    static bool IsBall(Contact contact) => contact.Other.Find<Ball>().Exists();
}
