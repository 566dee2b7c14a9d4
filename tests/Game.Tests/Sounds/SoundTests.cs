/*
 * Reads each clip under Sounds and checks its loudest sample and its ends.
 */
namespace Game.Tests.Sounds;

public sealed class SoundTests : GameTest
{
    [Fact]
    public void Every_sound_leaves_room_for_others_and_ends_or_goes_round_without_a_click()
    {
        var clips = Resources.LoadAll<AudioClip>("Sounds");

        Assert.True(clips.Count > 15);
        Assert.All(clips, clip =>
        {
            var sound = new float[clip.Frames];
            clip.Read(0, sound);
            Assert.InRange(sound.Max(MathF.Abs), 0.03f, 0.91f);

            // The jump from the last sample back to the first may not exceed the steepest step
            // inside the clip.
            var steepest = sound.Zip(sound.Skip(1), (a, b) => MathF.Abs(a - b)).Max();
            Assert.InRange(MathF.Abs(sound[0] - sound[^1]), 0, steepest);
        });
    }
}
