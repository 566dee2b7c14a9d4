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
        save.score = fee * 3;
        ServiceLocator.GetPlayerModel().Transform!.Position = spawner.Transform.Position + new Vector3(0, 0.3f, -12);
        World.Find<ViewsManager>()!.ShowView(PanelType.AirplaneSelection);
        Run(0.1f);
        var view = World.Find<AirplaneSelectionView>()!;
        view.Respawn!(Id);
        Assert.Equal(fee * 2, save.score);

        var blocks = spawner.FindAllBelow<SpawnPoint>().ConvertAll(static stand => World.Place(new SceneObject("Wreck")
        {
            Layer = Layers.Impact, Transform = { LocalPosition = stand.Position }, Components = { new BoxCollider { size = new(3) } },
        }));
        view.Respawn(Id);
        Assert.False(view.Spawn!(Id));
        Assert.Equal(fee * 2, save.score);

        blocks[0].DestroyNow();
        view.Respawn(Id);
        Assert.Equal(fee, save.score);
    }
}
