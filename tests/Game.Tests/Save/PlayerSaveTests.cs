/*
 * Checks what the player's progress looks like after it has gone through Preferences. The tests
 * change a PlayerSaveEntity, save it and call NextScene, which builds new save entities, so a
 * value that is still there was really stored. Others look at the keys themselves, at deletion, at
 * saving from within a save handler and at merging two copies.
 */
namespace Game.Tests.Save;

public sealed class PlayerSaveTests : GameTest
{
    [Fact]
    public void Progress_is_there_again_in_the_next_scene()
    {
        var player = NextScene().PlayerSave;
        player.score = 250;
        player.buyedClothes.Add("cap");
        player.selectedAbilities[1] = "tornado";
        player.spawnPosition = new(1.5f, 2, -3);
        player.GetGunSave(GunType.Pistol)!.ammo = 7;
        player.GetGarageSave(10)!.AddVehicleID("tank");
        player.GetHouseSave("parkFlat")!.IsOwned = true;
        player.GetDogSave("husky")!.name = "Rex";
        player.skills.Find(skill => skill.SettingsID == "ironBody")!.UpgradeLevel();
        // The currency starts at zero, so the 30 added here is also the whole amount expected
        // later.
        player.currenciesSaveEntity.Record.GetCurrencyData(CurrencyType.RouletteMoney).ownedQuantity += 30;
        // Paying with autoSave stores all the changes above along with the new score, 250 - 50 =
        // 200. The score of 1 set afterwards is not saved and must be gone in the next scene.
        Assert.True(player.Pay(50, autoSave: true));
        player.score = 1;

        player = NextScene().PlayerSave;
        Assert.Equal(200, player.score);
        Assert.Equal(["cap"], player.buyedClothes);
        Assert.Equal(["", "tornado", ""], player.selectedAbilities);
        Assert.Equal(new(1.5f, 2, -3), player.spawnPosition);
        Assert.Equal(7, player.GetGunSave(GunType.Pistol)!.ammo);
        Assert.Equal(["tank"], player.GetGarageSave(10)!.Vehicles);
        Assert.True(player.GetHouseSave("parkFlat")!.IsOwned);
        Assert.Equal("Rex", player.GetDogSave("husky")!.name);
        Assert.Equal(1, player.skills.Find(skill => skill.SettingsID == "ironBody")!.Level);
        Assert.Equal(30, player.currenciesSaveEntity.Record.GetCurrencyData(CurrencyType.RouletteMoney).ownedQuantity);
        // One more than the 200 at hand is refused.
        Assert.False(player.Pay(201, autoSave: true));
    }

    [Fact]
    public void Values_lie_under_the_keys_of_older_saves()
    {
        var saves = NextScene();
        saves.PlayerSave.Save();
        saves.SettingsSave.Save();
        saves.PrisonFightMinigameSaveEntity.Save();

        // A key is the path of entities joined by ">", then "|Param:" and the field. Changing a
        // name in such a path or a field's key would leave existing progress unread. Saving the
        // player also writes the entities below it, such as guns and garages, while the settings
        // lie under the plain root that carries no edition.
        Assert.All(
        [
            "SaveRootVexmoor>playerSave|Param:score",
            "SaveRootVexmoor>playerSave>Gun@Pistol|Param:ammo",
            "SaveRootVexmoor>playerSave>garage0|Param:vehicles",
            "SaveRootVexmoor>playerSave>laserEyes|Param:Level",
            "SaveRootVexmoor>playerSave>currenciesSaveEntity|Param:currenciesSaveEntity",
            "SaveRootVexmoor>prisonFight|Param:rank",
            "SaveRoot>settingsSave|Param:screenSensitivyX",
        ], key => Assert.True(Preferences.HasKey(key), key));
    }

    /// <summary>
    /// Kestrom and Valdrun share one root, so they see the same progress. A number outside the enum
    /// gets that root too, while Pellmark has its name appended.
    /// </summary>
    [Theory]
    [InlineData(GameTitle.Kestrom, "SaveRoot")]
    [InlineData(GameTitle.Valdrun, "SaveRoot")]
    [InlineData(GameTitle.Pellmark, "SaveRootPellmark")]
    [InlineData((GameTitle)99, "SaveRoot")]
    public void Editions_keep_their_progress_apart_but_for_the_first_two(GameTitle edition, string root) =>
        Assert.Equal(root, SaveEntities.GetRootKey(edition));

    [Fact]
    public void A_deleted_player_starts_afresh()
    {
        var player = NextScene().PlayerSave;
        player.Level = 5;
        player.GetGarageSave(0)!.AddVehicleID("tank");
        player.Save();
        player.Delete();

        // The prefix also covers the entities below the player, so the garage with its tank has to
        // go as well.
        Assert.Empty(Preferences.KeysWithPrefix("SaveRootVexmoor>playerSave"));
        Assert.Equal(1, NextScene().PlayerSave.Level);
    }

    [Fact]
    public void There_is_a_place_for_each_power_whatever_was_saved()
    {
        // Stores one entry where the player has three places; loading must fill up the rest with
        // empty texts, so that code may use each index from 0 to 2.
        PreferenceArrays.SetStringArray("SaveRootVexmoor>playerSave|Param:selectedAbilities", ["tornado"]);

        Assert.Equal(["tornado", "", ""], NextScene().PlayerSave.selectedAbilities);
    }

    [Fact]
    public void Saving_from_a_save_handler_ends()
    {
        var player = NextScene().PlayerSave;
        var saves = 0;
        player.OnSave += entity =>
        {
            saves++;
            player.score = 9;
            // Saving again from the handler must not raise OnSave a second time, or the two would
            // call each other without end. The score set in the handler still has to reach the
            // storage.
            entity.Save();
        };
        player.Save();

        Assert.Equal(1, saves);
        Assert.Equal(9, NextScene().PlayerSave.score);
    }

    [Fact]
    public void Two_copies_of_the_progress_become_one()
    {
        var edition = GameConfigProvider.Instance.GameConfig;
        // Different roots keep the keys of the two copies apart.
        var (mine, other) = (new PlayerSaveEntity("a", "player", edition), new PlayerSaveEntity("b", "player", edition));
        (mine.score, other.score) = (100, 50);
        (mine.level, other.level) = (3, 5);
        other.GetHouseSave("hillVilla")!.IsOwned = true;
        other.GetGunSave(GunType.Rpg)!.buyed = true;
        other.GetGunSave(GunType.Rpg)!.ammo = 4;
        mine.MergeCloudData(other);

        // Scores are added, 100 + 50 = 150, while of the levels 3 and 5 the higher one stays. A
        // house or gun owned only in the other copy is taken over, the gun with its ammunition.
        Assert.Equal((150, 5), (mine.score, mine.level));
        Assert.True(mine.GetHouseSave("hillVilla")!.IsOwned);
        Assert.Equal((true, 4), (mine.GetGunSave(GunType.Rpg)!.buyed, mine.GetGunSave(GunType.Rpg)!.ammo));
    }

    /// <summary>
    /// Returns newly built save entities, so changes that were not saved are lost with each call.
    /// The settings container is placed before them.
    /// </summary>
    static SaveEntities NextScene()
    {
        ChangeScene();
        Place(new SettingsContainer { settings = [Resources.Load<DogSettings>("Settings/DogSettings")] });
        return Place(new SaveEntities());
    }
}
