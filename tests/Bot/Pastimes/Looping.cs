namespace Bots;

/// <summary>Takes a run-up to the loop of the skate park, not always straight, on a board, a bicycle or a motorbike.</summary>
public sealed class Looping : Pastime
{
    /// <summary>Metres, and degrees that he is askew at most.</summary>
    const float RunUp = 16, Askew = 12;

    bool hasBegun;

    public override float Longest => 14;

    public override bool IsOnWheels => hasBegun;

    public override void Play(Bot bot)
    {
        if (!hasBegun)
        {
            hasBegun = true;
            var loop = World.FindByTag(Tags.LoopRamp)!.Transform;
            var yaw = loop.EulerAngles.Y + Askew * (bot.Random.NextSingle() * 2 - 1);
            bot.Mount(bot.Bring(bot.AnyKind(Bot.IsOpen),
                loop.Position - Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, yaw)) * RunUp, yaw));
        }
        bot.Hold(Key.W);
    }
}
