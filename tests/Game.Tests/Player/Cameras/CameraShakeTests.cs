/*
 * Starts a camera shake, all but stops scaled time during it, and checks that the roll stays
 * within 10 degrees and fades once time runs again.
 */
namespace Game.Tests.Player.Cameras;

public sealed class CameraShakeTests : GameTest
{
    [Fact]
    public void A_picture_that_nobody_moves_stays_upright_even_if_the_world_stops_during_the_blow()
    {
        var eye = Place(new Camera(), Tags.MainCamera).Transform;
        CameraShake.Begin(0.5f);
        Run(0.1f);

        Time.Scale = 0.0001f;
        Run(2);
        Assert.InRange(MathF.Abs(Maths.DeltaAngle(eye.EulerAngles.Z, 0)), 0, 10);

        Time.Scale = 1;
        Run(1);
        Assert.InRange(MathF.Abs(Maths.DeltaAngle(eye.EulerAngles.Z, 0)), 0, 0.1f);
    }
}
