namespace App.Player;

/// <summary>For somebody who stands firm: turns to whom he talks to, and back when that one has gone.</summary>
public sealed class TurnsToListener : Component
{
    /// <summary>Metres up to which he goes on facing him after the last word, and degrees a second.</summary>
    const float Company = 5, Turning = 300;

    /// <summary>The share of a pastime at which whoever waves has lowered the arm, and whoever listens has folded both.</summary>
    const float Calm = 0.84f;

    static readonly NameHash standing = "Grounded";

    RagdollHelper? ragdoll;
    Transform? listener;
    Quaternion view, ownView;

    protected override void OnCreated()
    {
        (ownView, ragdoll) = (Transform.Rotation, Find<RagdollHelper>());
        if (ragdoll.Exists())
            ragdoll.OnStandUpDone += TurnToHero;
    }

    /// <summary>In real time: the world stands still while they talk.</summary>
    protected override void OnFrame()
    {
        if (!listener.Exists() || ragdoll.OrNull() is { Ragdolled: true })
            return;
        var isAlone = !InputUtils.GetIsGamePaused() && Vector3.Distance(listener.Position, Transform.Position) > Company;
        Transform.Rotation = Maths.RotateTowards(Transform.Rotation, isAlone ? ownView : view, Turning * Time.RealDelta);
        if (isAlone && Maths.Angle(Transform.Rotation, ownView) < 1)
            listener = null;
    }

    /// <summary>While the world stands still, an arm that has just waved would never come down.</summary>
    public void SpeakTo(Transform listener)
    {
        TurnTo(listener);
        Find<Animator>()!.Play(standing, time: Calm);
    }

    void TurnTo(Transform listener) =>
        (this.listener, view) = (listener, Maths.LookRotation(Maths.Flat(listener.Position - Transform.Position)));

    /// <summary>However he has fallen. If the hero has gone, he turns back at once.</summary>
    void TurnToHero()
    {
        if (ServiceLocator.GetPlayerModel().Transform.OrNull() is { } hero)
            TurnTo(hero);
    }
}
