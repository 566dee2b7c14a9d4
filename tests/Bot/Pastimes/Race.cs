/*
 * Gets into a ride with E, or Enter while the track selection is open, then holds W and steers by
 * the checkpoint that is next to take.
 */
using App.AirTracks;

namespace Bots;

/// <summary>Takes a car on the stunt tracks and drives from gate to gate, always at full speed.</summary>
public sealed class Race : Pastime
{
    public const float Whole = 70;

    public override float Longest => Whole;

    public override bool IsOnWheels => true;

    public override void Play(Bot bot)
    {
        if (!bot.IsRiding)
        {
            var isChoosing = World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.AirTracksSelection);
            bot.Press(isChoosing ? Key.Enter : Key.E, every: 5);
            return;
        }
        bot.Hold(Key.W);
        var gate = World.FindAll<CheckPoint>().FirstOrDefault(static gate => gate.IsNextToTake);
        if (!gate.Exists())
            return;
        // Signed the short way round: heading 350 with the gate at 10 gives 20, so D is held;
        // within 5 degrees he keeps straight.
        var turn = Maths.DeltaAngle(bot.Hero.Transform!.EulerAngles.Y, bot.YawTo(gate.Transform.Position));
        if (MathF.Abs(turn) > 5)
            bot.Hold(turn > 0 ? Key.D : Key.A);
        bot.Press(Key.R, every: 25);
    }
}
