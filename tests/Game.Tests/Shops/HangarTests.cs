/*
 * Calls aeroplanes at the airfield and checks what is paid, how quick double presses are handled
 * and whether the called machine can take off. The first two tests work through the
 * AirplaneSelection panel, which is opened with the hero near the spawner, and compare the money
 * in the save before and after. The last one calls the spawner directly, then lets the hero board
 * with the key and fly.
 */
using App.Vehicles;

namespace Game.Tests.Shops;

public sealed class HangarTests : GameTest
{
    const string Id = "propellerPlane";

    [Fact]
    public void An_aeroplane_is_called_again_for_a_fee_and_for_nothing_when_no_stand_has_room()
    {
        LoadQuietCity();
        var (save, spawner) = (World.Find<SaveEntities>()!.PlayerSave, World.Find<AirplaneSpawner>()!);
        var fee = SettingsManager.VehicleSettings[Id] is AirplaneSettingsItem plane ? plane.respawnPrice : 0;
        // Enough for three fees: the first call leaves two, the blocked one must still leave two,
        // and the one after a stand is freed leaves one.
        save.score = fee * 3;
        ServiceLocator.GetPlayerModel().Transform!.Position = spawner.Transform.Position + new Vector3(0, 0.3f, -12);
        World.Find<ViewsManager>()!.ShowView(PanelType.AirplaneSelection);
        Run(0.1f);
        var view = World.Find<AirplaneSelectionView>()!;
        view.Respawn!(Id);
        Assert.Equal(fee * 2, save.score);

        // One box with sides of 3 is put on each SpawnPoint below the spawner, so that no stand
        // has room.
        var blocks = spawner.FindAllBelow<SpawnPoint>().ConvertAll(static stand => World.Place(new SceneObject("Wreck")
        {
            Layer = Layers.Impact, Transform = { LocalPosition = stand.Position }, Components = { new BoxCollider { size = new(3) } },
        }));
        view.Respawn(Id);
        Assert.False(view.Spawn!(Id));
        Assert.Equal(fee * 2, save.score);

        // Freeing a single stand is enough for the call to work again, and therefore to cost its
        // fee.
        blocks[0].DestroyNow();
        view.Respawn(Id);
        Assert.Equal(fee, save.score);
    }

    [Fact]
    public void One_press_too_many_neither_calls_an_aeroplane_nor_pays_to_have_it_back()
    {
        LoadQuietCity();
        var (save, spawner) = (World.Find<SaveEntities>()!.PlayerSave, World.Find<AirplaneSpawner>()!);
        ServiceLocator.GetPlayerModel().Transform!.Position = spawner.Transform.Position + new Vector3(0, 0.3f, -12);
        World.Find<ViewsManager>()!.ShowView(PanelType.AirplaneSelection);
        Run(0.1f);
        var row = World.Find<AirplaneItemControl>()!;
        save.score = 100_000;
        // The first Enter buys the aeroplane and moves the row on to Spawn. The second comes too
        // soon and must not call it, which would show as Respawn.
        Press(Key.Enter, Key.Enter);
        Assert.Equal((AirplaneItemControl.EState.Spawn, 100_000 - row.Settings.price), (row.State, save.score));

        Run(0.5f);
        // After the pause Enter works again: the first press calls the aeroplane, and the second
        // must not pay the fee, so the money is still only the price short.
        Press(Key.Enter, Key.Enter);
        Assert.Equal((AirplaneItemControl.EState.Respawn, 100_000 - row.Settings.price), (row.State, save.score));
    }

    /// <summary>As with all others that stand about on the airfield, also past the one that was called before.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Full_throttle_alone_takes_an_aeroplane_that_was_called_off_the_ground(int called)
    {
        LoadQuietCity();
        World.Find<FirstErrand>()!.CancelInvokes();
        var (dock, hero) = (World.Find<AirplaneSpawner>()!, ServiceLocator.GetPlayerModel().Transform!);
        hero.Position = dock.Transform.Position + new Vector3(0, 0.3f, -2);
        Run(0.5f);
        List<AirplaneController> others = [];
        for (var i = 0; i < called; i++)
        {
            // Taken anew before each call, so after the loop it holds all aeroplanes but the last
            // one called. With two calls, the first of them counts among the others and may stand
            // in the way.
            others = World.FindAll<AirplaneController>();
            Assert.True(dock.Spawn(Id));
            Run(1);
        }
        var plane = World.FindAll<AirplaneController>().Except(others).Single().Find<VehicleComponents>()!;
        hero.Position = plane.handleTrigger!.Position + Vector3.UnitY * 0.1f;
        Run(1);
        Hands.Tap(Key.E);
        RunUntil(() => plane.Driver == hero);

        // No other key is held during the run, so the machine has to lift off and climb past a
        // height of 10 by throttle alone.
        Hands.Hold(Key.W);
        RunUntil(() => plane.Transform.Position.Y > 10);
        // Health of 1 is full, so the slightest knock against something on the way would fail
        // here.
        Assert.Equal(1, plane.health!.GetCurrentHealth());
    }
}
