namespace Bots;

/// <summary>Fights in the ring as newcomers do: forward, and the attack held.</summary>
public sealed class Boxer(ScriptedInput hands)
{
    static PrisonFightManager Fights => World.Find<PrisonFightManager>()!;

    /// <summary>Moves his hands for the next frame.</summary>
    public void Play()
    {
        hands.Hold(Key.MouseLeft);
        hands.Hold(Key.W);
        if (Fights.FindNextTarget(targetLeftSide: false).OrNull() is { } opponent)
            World.Find<CameraRigController>()!.Yaw =
                Maths.EulerOf(Maths.LookRotation(opponent.Transform.Position - Fights.PlayerFighter.Transform.Position)).Y;
    }

    public void Rest()
    {
        hands.Release(Key.MouseLeft);
        hands.Release(Key.W);
    }
}
