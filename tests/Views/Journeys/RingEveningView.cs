/*
 * Fights one bout to its end, with pauses and a change to bare fists, then loses a second one.
 * Fight advances the game one physics step at a time and lets Box choose the held keys before each
 * step. The second bout is decided by killing the player's fighter directly, so that the loss
 * doesn't depend on how the boxing goes.
 */
using App.Core;

namespace Views.Journeys;

/// <summary>An easy bout from the street to the prize, with a break in the middle.</summary>
public sealed class RingEveningView : EveningOutView
{
    protected override SceneType Behind => SceneType.PrisonFightClub;

    protected override float ParkedAhead => 13;

    protected override IReadOnlyList<Step> Evening =>
    [
        Wait(1), Press(Key.Enter), Wait(0.7f), Press(Key.Enter), Wait(0.7f), Picture("cards"),
        Press(Key.Enter), Wait(2), Press(Key.Escape), Wait(0.7f), Picture("paused entrance"), Press(Key.Escape), Wait(0.5f),
        Press(Key.E), Wait(0.3f), Picture("bell"),
        Fight(4), Press(Key.Escape), Wait(0.7f), Picture("paused fight"), Press(Key.Escape), Wait(0.5f),
        Press(Key.Tab), Press(Key.Digit1), Wait(0.3f), Picture("fists only"),
        Fight(120), Wait(0.7f), Picture("outcome"), Press(Key.Enter), Wait(0.7f),
        // And a lost one.
        Press(Key.Enter), Wait(0.7f), Press(Key.Enter), Wait(0.7f), Press(Key.Enter), Wait(0.7f), Press(Key.E), Wait(1),
        Do(static () => Fights.PlayerFighter.Health.Kill(0, null)), Film("lost", frames: 6, secondsBetween: 0.35f), Wait(2.7f),
        Picture("loss"),
        Press(Key.Enter), Wait(0.7f), Picture("menu after all"), Press(Key.Escape), Press(Key.Escape),
    ];

    static PrisonFightManager Fights => World.Find<PrisonFightManager>()!;

    /// <summary>With W and the left button, until it is over or so many seconds have passed.</summary>
    static Step Fight(float seconds) => stage =>
    {
        // The menu ends the bout early; otherwise the seconds run out, as after the first four.
        for (var time = 0f; time < seconds && !Fights.IsMenu; time += Time.PhysicsStep)
        {
            Box(stage);
            stage.Play(Time.PhysicsStep);
        }
        // Box may leave both keys held, and they would go on acting in the steps that follow.
        stage.Hands.Release(Key.W);
        stage.Hands.Release(Key.MouseLeft);
    };

    static void Box(Stage stage)
    {
        var rival = Fights.FindNextTarget(targetLeftSide: false);
        // Without a rival the keys stay as they were.
        if (!rival.Exists())
            return;
        var way = rival.Transform.Position - Fights.PlayerFighter.Transform.Position;
        // The signed shortest turn from where the camera looks to the rival.
        var turn = Maths.DeltaAngle(World.FindByTag(Tags.MainCamera)!.Transform.EulerAngles.Y, Maths.EulerOf(Maths.LookRotation(way)).Y);
        // Turns by no more than 8 either way in one step, which gives Look at most 8 / 0.16 = 50.
        // A larger turn is spread over several steps.
        Look(Math.Clamp(turn, -8, 8) / 0.16f, 0)(stage);
        if (way.Length() > 1.6f)
            stage.Hands.Hold(Key.W);
        else
            stage.Hands.Release(Key.W);
        // Pressed for the first quarter of each half second and released for the second, so that
        // each half second brings a new blow: at 3.1 s it is held, at 3.3 s released.
        if (Time.Now % 0.5f < 0.25f)
            stage.Hands.Hold(Key.MouseLeft);
        else
            stage.Hands.Release(Key.MouseLeft);
    }
}
