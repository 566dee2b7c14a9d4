namespace App.Minigames;

/// <summary>Gives the announcer something to say about a fighter: his combos, and every other fall.</summary>
public sealed class RagdollEventsAnnouncer : Component
{
    protected override void OnCreated()
    {
        this.GetComponentSafe<RagdollHelper>()!.OnRaggdolled += OnRagdolled;
        this.GetComponentSafe<AdvancedFightController>()!.OnStartCombo += Comment;
    }

    void OnRagdolled(bool isDown)
    {
        if (isDown && Chance.Value > 0.5f)
            Comment();
    }

    /// <summary>
    /// On a combo as on a fall, only the side makes a difference: the announcer pities whoever fights on the left, which is the hero's, and
    /// cheers at the right.
    /// </summary>
    void Comment()
    {
        var announcer = ServiceLocator.Get<Announcer>();
        if (Find<BaseFighter>().OrNull()?.Stats.LeftSide == true)
            announcer.OrNull()?.PlayFailClip();
        else
            announcer.OrNull()?.PlaySuccessClip();
    }
}
