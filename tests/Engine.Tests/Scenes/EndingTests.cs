/*
 * Checks that destruction wins over a component that switches another one on again meanwhile.
 * Counts records its frames and whether it is on; Revives, on the same object, turns it off and on
 * from its own OnDisabled.
 */
namespace Engine.Tests.Scenes;

public sealed class EndingTests : IDisposable
{
    readonly TestWorld world = new();

    [Fact]
    public void Whatever_is_switched_on_again_while_it_ends_ends_all_the_same()
    {
        var counts = new Counts();
        var house = World.Place(new SceneObject("house") { Components = { counts, new Revives() } });
        world.Frames(2);
        house.DestroyNow();
        // Read after the destruction, so any later frame that still reaches the component shows as
        // a difference.
        var frames = counts.frames;
        world.Frames(2);
        Assert.Equal((frames, false), (counts.frames, counts.isOn));
    }

    public void Dispose() => world.Dispose();

    sealed class Counts : Component
    {
        public int frames;
        public bool isOn;

        protected override void OnEnabled() => isOn = true;

        protected override void OnFrame() => frames++;

        protected override void OnDisabled() => isOn = false;
    }

    sealed class Revives : Component
    {
        protected override void OnDisabled()
        {
            var other = Find<Counts>()!;
            other.Enabled = false;
            other.Enabled = true;
        }
    }
}
