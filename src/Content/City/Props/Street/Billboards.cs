using App.Util.Ads;
using Content.City.Buildings.Fronts;
using Content.City.Ground;
using Content.City.Plan;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Props.Street;

/// <summary>The pictures on the large boards along the streets. There are fewer than boards: they go where somebody looks.</summary>
static class Billboards
{
    /// <summary>Of each advertisement, so that neither side of a board has to wait.</summary>
    const int Copies = 3;

    /// <summary>Metres; from there on a picture is a few points large.</summary>
    const float Sight = 320;

    static readonly AspectRatio wide = new(2, 1);

    static readonly Material picture = Opening(Signs.Material);

    public static SceneObject Build()
    {
        var start = CityLayout.Place(PlaceKind.HeroStart).Position;
        // The first that a player sees moves.
        var avenue = StreetFurniture.AvenueBoards().OrderBy(board => Vector3.DistanceSquared(board.Place, start)).ToArray();
        return new("Billboards") { Children = { Manager(avenue[1..]), MovingPictures.Build(avenue[0]) } };
    }

    public static Material Opening(Material signs)
    {
        var picture = signs.Copy();
        picture.yields = true;
        return picture;
    }

    static SceneObject Manager((Vector3, float)[] avenue) => new("Banners")
    {
        Components =
        {
            new BannersManager
            {
                providerWaterfall = [typeof(GadsmeAdBannerProvider).FullName!], autoVisibleDistance = false, maxVisibleDistance = Sight,
                // Whoever turns round quickly doesn't see them come.
                checkInterval = 0.1f,
                // The more megabytes of memory, the more pictures.
                limits = [new(1000, 12), new(2000, Copies * Advertisements.All.Length)],
                // Frames a second, and for how many seconds.
                isFpsDeactivation = true, fpsDeactivation = new(10, 20), isFpsActivation = true, fpsActivation = new(15, 1),
                frameTemplates = [new(Frame().Find<BannerFrame>()!, Copies * Advertisements.All.Length)],
            },
        },
        Children =
        {
            avenue.Select(static board => Board(board, Stands.AvenueHeight, width: 5)),
            StreetFurniture.Billboards().Select(static board => Board(board, Stands.PictureHeight, width: 8)), Pictures(),
        },
    };

    /// <summary>A place on either side.</summary>
    static SceneObject Board((Vector3 Place, float Yaw) board, float height, float width) =>
        new SceneObject("Board") { Children = { Side(height, width, 1), Side(height, width, -1) } }
            .At(board.Place with { Y = BlockSlab.Height }, board.Yaw);

    static SceneObject Side(float height, float width, int side)
    {
        var room = new BannerSpawnPoint.Specification { AspectRatio = wide, Size = new(width, 0) };
        room.SetSizeKeepX();
        return new SceneObject("Place") { Components = { new BannerSpawnPoint { spawnFrame = true, specifications = [room] } } }
            .At(0, height, Stands.PictureDepth * side, side > 0 ? 0 : 180);
    }

    /// <summary>Neighbours differ.</summary>
    static IEnumerable<SceneObject> Pictures()
    {
        for (var copy = 0; copy < Copies; copy++)
            for (var number = 0; number < Advertisements.All.Length; number++)
                yield return new SceneObject($"Advertisement {number}")
                {
                    Components =
                    {
                        new MeshRenderer
                        {
                            mesh = Signs.Advertisement(number).Panel(1, 1).Moved(0, -0.5f, 0).Yielding(),
                            material = picture, castsShadow = false,
                        },
                        new GadsmeAdBanner { aspectRatio = wide, isInverse = true },
                    },
                };
    }

    /// <summary>Around a picture that is one metre wide and high.</summary>
    static SceneObject Frame()
    {
        const float Across = 0.046f, Up = 0.04f, Depth = 0.3f;
        return new("Frame")
        {
            Components =
            {
                new MeshRenderer
                {
                    mesh = Shapes.Combine(
                        Box(Palette.Gold, Across, 1, Depth, -0.5f + Across / 2, -0.5f, Depth / 2),
                        Box(Palette.Gold, Across, 1, Depth, 0.5f - Across / 2, -0.5f, Depth / 2),
                        Box(Palette.Gold, 1, Up, Depth, 0, -0.5f, Depth / 2),
                        Box(Palette.Gold, 1, Up, Depth, 0, 0.5f - Up, Depth / 2)).Yielding(),
                    castsShadow = false,
                },
                new BannerFrame { aspectRatios = [wide] },
            },
        };
    }
}
