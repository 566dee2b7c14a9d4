/*
 * Checks when BannersManager hangs its pictures at spawn points and when it takes them down. Every
 * test builds a manager with Manager, lets the game run for some seconds and counts what hangs.
 * The camera stands in the middle, looks along z and sees 100 far, so a place's position and yaw
 * decide whether it can be seen.
 */
using App.Util.Ads;

namespace Game.Tests.Ads;

public sealed class BannerTests : GameTest
{
    static readonly AspectRatio wide = new(2, 1);

    /// <summary>
    /// Kept from before the test, since the size is shared and one test overwrites it.
    /// </summary>
    readonly int memory = DeviceMemory.Size;
    readonly Transform eye;

    public BannerTests() => eye = Place(new Camera { farClip = 100 }, Tags.MainCamera).Transform;

    /// <summary>
    /// A place shows its front along its own z, so at z 20 it needs a yaw of 180 to face the
    /// camera. The others fail one condition each: the back is turned, it lies behind the camera,
    /// or 120 is beyond the 100 the camera sees.
    /// </summary>
    [Theory]
    [InlineData(0, 20, 180, true)]
    [InlineData(0, 20, 0, false)]
    [InlineData(0, -20, 0, false)]
    [InlineData(0, 120, 180, false)]
    [InlineData(15, 15, 180, true)]
    public void Hangs_only_where_the_camera_sees_the_front(float x, float z, float yaw, bool hangs)
    {
        var manager = Manager(pictures: 1, (x, z, yaw));
        Run(1.1f);
        Assert.Equal(hangs ? 1 : 0, manager.GetSpawnedBannersCount());
    }

    /// <summary>
    /// Manager sets the limits 1000 for one and 2000 for three. 800 reaches neither, 1500 the
    /// first, and 3000 gets three although there are four places and five pictures.
    /// </summary>
    [Theory]
    [InlineData(800, 0)]
    [InlineData(1500, 1)]
    [InlineData(3000, 3)]
    public void Small_computers_show_fewer(int memory, int shown)
    {
        DeviceMemory.Size = memory;
        var manager = Manager(pictures: 5, (0, 20, 180), (2, 20, 180), (4, 20, 180), (6, 20, 180));
        Run(1.1f);
        Assert.Equal(shown, manager.GetSpawnedBannersCount());
    }

    [Fact]
    public void A_picture_stays_for_its_time_and_then_goes_where_somebody_looks()
    {
        var manager = Manager(pictures: 1, (0, 20, 180), (0, -20, 0));
        Run(1.1f);
        var picture = manager.FindBelow<GadsmeAdBanner>()!;
        var frame = manager.FindBelow<BannerFrame>()!;
        Assert.Equal(new Vector3(8, 4, 1), picture.Transform.LocalScale);
        // The frame hangs 0.2 behind the picture as seen from the camera, hence -20.2 at the
        // opposite place.
        Assert.Equal(20.2f, frame.Transform.Position.Z, 0.01f);

        // Now only the second place is in view. The single picture still stays where it is after 5
        // seconds and has moved after 12.
        eye.LocalEulerAngles = new(0, 180, 0);
        Run(5);
        Assert.Equal(20, picture.Transform.Position.Z, 0.01f);
        Run(7);
        Assert.Equal(-20, picture.Transform.Position.Z, 0.01f);
        Assert.True(frame.IsSpawned);
        Assert.Equal(-20.2f, frame.Transform.Position.Z, 0.01f);
    }

    [Fact]
    public void All_come_down_while_the_game_runs_slowly()
    {
        var manager = Manager(pictures: 2, (0, 20, 180), (4, 20, 180));
        Run(1.1f);
        manager.OnMinFPSReached(null!);
        // Long enough for the banners to have come back by themselves. They must wait for
        // ActivateBanners.
        Run(3);
        Assert.Equal(0, manager.GetSpawnedBannersCount());
        manager.ActivateBanners();
        Run(1.1f);
        Assert.Equal(2, manager.GetSpawnedBannersCount());
    }

    [Fact]
    public void A_picture_that_cannot_come_never_hangs_again()
    {
        var manager = Manager(pictures: 1, (0, 20, 180));
        Run(1.1f);
        // There is only this one picture, so once it is out nothing else can fill the place.
        manager.OnUnableToLoadAdBanner(manager.FindBelow<GadsmeAdBanner>()!);
        Run(12);
        Assert.Equal(0, manager.GetSpawnedBannersCount());
    }

    public override void Dispose()
    {
        DeviceMemory.Size = memory;
        base.Dispose();
    }

    static BannersManager Manager(int pictures, params (float X, float Z, float Yaw)[] places)
    {
        var frame = new SceneObject("Frame") { Components = { new BannerFrame { aspectRatios = [wide] } } };
        var manager = new BannersManager
        {
            providerWaterfall = ["Nobody", typeof(GadsmeAdBannerProvider).FullName!], limits = [new(1000, 1), new(2000, 3)],
            frameTemplates = [new(frame.Find<BannerFrame>()!, 1)],
        };
        // Places and pictures are children of the manager, and all of them are there when it
        // enters the world.
        World.Place(new SceneObject("Banners")
        {
            Components = { manager },
            Children =
            {
                places.Select(place => new SceneObject("Place")
                {
                    Transform = { LocalPosition = new(place.X, 0, place.Z), LocalEulerAngles = new(0, place.Yaw, 0) },
                    Components =
                    {
                        new BannerSpawnPoint { spawnFrame = true, specifications = [new() { AspectRatio = wide, Size = new(8, 4) }] },
                    },
                }),
                Enumerable.Range(0, pictures).Select(_ => new SceneObject("Picture")
                {
                    Components = { new GadsmeAdBanner { aspectRatio = wide } },
                }),
            },
        });
        return manager;
    }
}
