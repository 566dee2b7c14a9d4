/*
 * Checks the small components that switch boards and their content on and off by distance, view,
 * memory or a passing car. Board places a cube with a surface straight ahead of the camera,
 * together with the parts under test, and LookAway turns the camera round so that the cube is out
 * of view. The tests then run the game for a while and look at what is active, enabled or still
 * there. Memory size is shared state, so Dispose puts it back.
 */
using App.Util.Ads;

namespace Game.Tests.Ads;

/// <summary>Small parts that boards are made of, before a camera that looks along z from the middle.</summary>
public sealed class BoardTests : GameTest
{
    readonly int memory = DeviceMemory.Size;
    readonly Transform eye;

    public BoardTests() => eye = Place(new Camera { farClip = 500 }, Tags.MainCamera).Transform;

    /// <summary>
    /// The board is 100 away. Seen from behind it stays off until the camera comes within 40, and
    /// once the camera is back it lasts more than 40 seconds but no more than 48. Being looked at
    /// brings it up from afar as well.
    /// </summary>
    [Fact]
    public void A_picture_comes_up_close_by_and_goes_when_nobody_has_looked_from_afar_for_a_while()
    {
        var own = new SceneObject("Our own");
        LookAway(true);
        Board(100, new GadsmeOpt { Obj = new("From a network") { Active = false }, Obj2 = own }).Children.Add(own);
        Run(2);
        Assert.False(own.Active);
        eye.Position = new(0, 0, 60);
        Run(1.1f);
        Assert.True(own.Active);
        eye.Position = default;
        Run(40);
        Assert.True(own.Active);
        Run(8);
        Assert.False(own.Active);
        LookAway(false);
        Run(1.1f);
        Assert.True(own.Active);
    }

    [Theory]
    [InlineData(1024, false)]
    [InlineData(2048, true)]
    public void Small_computers_do_without(int memory, bool isThere)
    {
        DeviceMemory.Size = memory;
        // The board starts switched on and the other three switched off. So the small computer
        // shows that AdmixMemOptimal switches off, and the large one that AdmixMemPermit switches
        // on.
        var (board, manager) = (Board(10, new AdmixMemOptimal()), new SceneObject("Manager") { Active = false });
        var (cube, surface) = (new AdmixVisibleCube { Enabled = false }, new MeshRenderer { Enabled = false });
        World.Place(new SceneObject("Boards")
        {
            Components = { new AdmixMemPermit { AdmixManager = manager } },
            Children = { manager, new SceneObject("Board") { Components = { cube, surface } } },
        });
        Run(0.1f);
        Assert.Equal((isThere, isThere, isThere, isThere), (board.Active, manager.Active, cube.Enabled, surface.Enabled));
    }

    /// <summary>
    /// Only little memory together with a long time unseen costs the board: 200 seconds are borne,
    /// 400 are not. With 2048 even 400 do no harm.
    /// </summary>
    [Theory]
    [InlineData(1024, 400, false)]
    [InlineData(1024, 200, true)]
    [InlineData(2048, 400, true)]
    public void Small_computers_give_up_a_board_at_which_nobody_looks(int memory, float secondsUnseen, bool isKept)
    {
        DeviceMemory.Size = memory;
        var content = World.Place(new SceneObject("Content"));
        var board = Board(10, new AdmixVisibleCube { Admixobj = content, destroy = true });
        Run(0.1f);
        LookAway(true);
        Run(0.1f);
        // With little memory the content goes off as soon as nobody looks, long before the board
        // is given up. The 1500 only tells the two sizes in the rows apart.
        Assert.Equal(memory > 1500, content.Active);
        Run(secondsUnseen);
        LookAway(false);
        // Time in view must not count against the board, though this is as long as the time that
        // destroys it unseen.
        Run(400);
        // Exists is asked first, since the content may have been destroyed.
        Assert.Equal((isKept, isKept), (board.Exists(), content.Exists() && content.Active));
    }

    [Fact]
    public void A_moving_picture_stands_still_while_nobody_looks()
    {
        var picture = new DriftingPicture();
        Board(10, picture, new AdmixVideoOptimal());
        // Looks, looks away and looks again, so that stopping and starting are both seen.
        foreach (var isAway in (bool[])[false, true, false])
        {
            LookAway(isAway);
            Run(0.1f);
            Assert.Equal(!isAway, picture.Enabled);
        }
    }

    [Fact]
    public void Something_is_there_as_long_as_its_surface()
    {
        var shown = World.Place(new SceneObject("Shown"));
        var surface = Board(10, new AdmixVidibleMesh { ActivadedMeshes = shown }).Find<MeshRenderer>()!;
        // Off comes first because both objects start switched on. Otherwise the first round would
        // pass without anything happening.
        foreach (var isOn in (bool[])[false, true])
        {
            surface.Enabled = isOn;
            Run(1.1f);
            Assert.Equal(isOn, shown.Active);
        }
    }

    [Fact]
    public void A_board_goes_ahead_of_a_car_and_looks_at_the_camera()
    {
        var turning = new changePositionbanner();
        var board = Board(10, turning);
        var ahead = World.Place(new SceneObject("Ahead") { Transform = { LocalPosition = new(30, 5, 0) } });
        World.Place(new SceneObject("Gate")
        {
            Components = { new checkCarPos { pos = ahead.Transform, changepositionbanner = turning }, Box(isTrigger: true) },
        });
        // Stands in the gate like the one below but has no tag, so it must not move the board.
        // Without gravity both stay where they are placed.
        World.Place(new SceneObject("Passer-by") { Components = { Box(), new Body { useGravity = false } } });
        Run(0.1f);
        Assert.Equal(10, board.Transform.Position.Z);
        World.Place(new SceneObject("Door of a car") { Tag = Tags.HandleTrigger, Components = { Box(), new Body { useGravity = false } } });
        Run(0.1f);
        Assert.Equal(new(30, 5, 0), board.Transform.Position);
        // The board is 5 above the camera. Tilted down to face it, its forward x would be about
        // -0.986, outside the tolerance, so it has to turn about the upright axis only.
        Assert.Equal(-1, board.Transform.Forward.X, 0.01f);
    }

    [Fact]
    public void The_avenue_has_pictures_on_its_boards_and_one_of_them_moves()
    {
        // The test's own camera goes first, so that it cannot be taken for the one in the city.
        eye.Object.Destroy();
        LoadQuietCity();
        var moving = World.FindByName("Moving board")!;
        // The point is given in the board's own space, so the player stands 20 before it,
        // whichever way it is turned.
        ServiceLocator.GetPlayerModel().Transform!.Position = moving.Transform.TransformPoint(new(3, -4, 20));
        RunUntil(() => World.Find<BannersManager>()!.GetSpawnedBannersCount() > 0 && moving.FindBelow<DriftingPicture>().Exists());
        Assert.Empty(Log.Errors);
    }

    public override void Dispose()
    {
        DeviceMemory.Size = memory;
        base.Dispose();
    }

    static SceneObject Board(float ahead, params Component[] parts)
    {
        var board = new SceneObject("Board")
        {
            Transform = { LocalPosition = new(0, 0, ahead) }, Components = { new MeshRenderer { mesh = Shapes.Box(1, 1, 1) } },
        };
        // All parts are added before the board enters the world, so they find its surface and each
        // other there.
        foreach (var part in parts)
            board.Components.Add(part);
        return World.Place(board);
    }

    static BoxCollider Box(bool isTrigger = false) => new() { size = new(1, 1, 1), isTrigger = isTrigger };

    /// <summary>
    /// Sets the angle instead of adding to it, so calling it twice with the same value changes
    /// nothing.
    /// </summary>
    void LookAway(bool isAway) => eye.EulerAngles = new(0, isAway ? 180 : 0, 0);
}
