/*
 * Moves a camera in and out of water and checks what the player sees and hears there. The first
 * test uses bare trigger boxes, told apart by tag, and the second the real sea with a camera that
 * is placed late in the frame. Both go under twice, so that whatever a first dive leaves switched
 * on or off shows up in the second.
 */
using Content.City.Ground;
using Content.Effects;

namespace Game.Tests.Waters;

public sealed class DivingLookTests : GameTest
{
    [Theory]
    [InlineData(0, 0.35f)]
    [InlineData(3, 1.2f)]
    public void Under_water_the_picture_turns_pale_and_sounds_are_muffled_but_not_in_a_dry_tunnel(int quality, float saturation)
    {
        Place(new SaveEntities());
        // The water fills y from -20 to 0, and the blocker cuts a dry shaft out of it from x = 17
        // to 23.
        Volume(Tags.Water, new(0, -10, 0), new(100, 20, 100));
        Volume(Tags.UnderwaterBlocker, new(20, -10, 0), new(6, 20, 6));
        var eye = World.Place(new SceneObject("Eye") { Tag = Tags.MainCamera, Components = { new Camera() } }.Coloured().Diving());
        ServiceLocator.Get<SaveEntities>()!.SettingsSave.graphicQuality = quality;
        // Above, under, in the dry shaft at the same depth, above, and under again.
        foreach (var (place, isUnder) in (ReadOnlySpan<(Vector3, bool)>)
            [(new(0, 5, 0), false), (new(0, -5, 0), true), (new(20, -5, 0), false), (new(0, 5, 0), false), (new(0, -5, 0), true)])
        {
            eye.Transform.Position = place;
            Run(0.1f);
            Assert.Equal(isUnder, eye.Find<LowPassFilter>()!.Enabled);
            // One enabled effect must have exactly the saturation of this quality. Out of the
            // water none may, though others can stay on.
            Assert.Equal(isUnder, eye.FindAll<ImageEffects>().Exists(look => look.Enabled && look.saturation == saturation));
        }
        // Also in a second dive soon after the first.
        Assert.Equal(2, World.FindAll<ParticleSystem>().Count(static floating => floating.IsPlaying));
    }

    [Fact]
    public void The_first_picture_below_the_surface_already_shows_the_sea()
    {
        Place(new SaveEntities());
        World.Place(Sea.Build());
        World.Place(Seabed.Build());
        var follower = new Following();
        World.Place(new SceneObject("Eye")
        {
            Tag = Tags.MainCamera, Transform = { LocalPosition = new(650, 12, 150) }, Components = { new Camera(), follower },
        }.Coloured().Diving());
        Run(0.1f);
        foreach (var height in (float[])[-4.5f, 12, -4.5f])
        {
            follower.height = height;
            // A single picture, so anything that reacts one frame late fails here.
            Run(Picture);
            Assert.Equal(height < 0, World.FindByName("Life").Exists());
            // Only the way down is checked this early. Coming up, the sky has 0.1 seconds more.
            if (height < 0)
                Assert.True(Sky.Current.isBelow, "The water is clear as air.");
            Run(0.1f);
            Assert.Equal(height < 0, Sky.Current.isBelow);
        }
    }

    static void Volume(string tag, Vector3 center, Vector3 size) => World.Place(new SceneObject(tag)
    {
        Tag = tag, Transform = { LocalPosition = center }, Components = { new BoxCollider { isTrigger = true, size = size } },
    });

    /// <summary>A camera gets its place late in each frame, when everybody whom it may follow has moved.</summary>
    [CreationOrder(WakeOrder.Cameras)]
    sealed class Following : Component
    {
        /// <summary>
        /// Written by the test between pictures and applied in the late frame, so it takes effect
        /// within the next Run.
        /// </summary>
        public float height = 12;

        protected override void OnLateFrame() => Transform.Position = Transform.Position with { Y = height };
    }
}
