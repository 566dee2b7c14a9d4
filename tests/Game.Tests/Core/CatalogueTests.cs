/*
 * Checks the catalogues of settings that ship as resources, and a few lookups on settings built by
 * hand. The first tests load the real data and follow ids from one catalogue to another and on to
 * the localised texts, so they fail when the data is wrong as well as when the code is. The later
 * ones pin down how values outside a range and entries listed twice are treated.
 */
namespace Game.Tests.Core;

public sealed class CatalogueTests : GameTest
{
    [Fact]
    public void Every_catalogue_stands_at_its_path()
    {
        Place(new SettingsContainer { settings = [null, Resources.Load<DogSettings>("Settings/DogSettings")] });

        // Nulls are not counted, so the expected 19 changes only when a catalogue is added or
        // removed.
        Assert.Equal(19, SettingsManager.GetSettings().Count(settings => settings is not null));
        Assert.NotNull(SettingsManager.CharacterClothingSettingsProvider.ClothingSettings);
    }

    [Fact]
    public void Entries_refer_to_entries_that_exist()
    {
        var edition = GameConfigProvider.Instance.GameConfig;
        Assert.All(edition.Skills.skills, skill => Assert.NotNull(SettingsManager.SkillSettings[skill.skillID]));
        Assert.All(edition.Weapons.weapons, weapon => Assert.NotNull(SettingsManager.WeaponSettings[weapon.WeaponID]));
        Assert.All(SettingsManager.SkillSettings.Items.Where(skill => skill.isAbility),
            skill => Assert.NotNull(SettingsManager.AbilitySettings[skill.abilityID]));
        // Loot is linked in two steps, box to table and table to item. The steps are checked
        // apart, so a table that no box uses has its rows checked too.
        Assert.All(SettingsManager.LootBoxSettings.Items,
            box => Assert.NotNull(SettingsManager.LootTablesSettings[box.lootTableID]));
        Assert.All(SettingsManager.LootTablesSettings.Items.SelectMany(table => table.lootTableItems),
            row => Assert.NotNull(SettingsManager.LootItemsSettings[row!.lootItemID]));
        var clothes = SettingsManager.CharacterClothingSettingsProvider.CharacterClothingSettings!;
        Assert.All(clothes.Maps.Values.SelectMany(items => items),
            item => Assert.NotNull(item.ClothingItemSettingsItem));
    }

    [Fact]
    public void Every_id_that_a_designer_picks_names_an_entry()
    {
        // PickedIDs looks for dog ids among the results of GetSettings, so the dog catalogue goes
        // into a container before the walk starts.
        Place(new SettingsContainer { settings = [Resources.Load<DogSettings>("Settings/DogSettings")] });
        var clothes = SettingsManager.CharacterClothingSettingsProvider;
        var picked = new PickedIDs();
        // The clothing catalogues come from a provider of their own and are appended here.
        // PickedIDs reads an object once, so an overlap with the list would do no harm.
        foreach (var catalogue in SettingsManager.GetSettings().Append(clothes.ClothingSettings).Append(clothes.CharacterClothingSettings))
            picked.Collect(catalogue);

        // A walk that finds no ids leaves Unknown empty as well, so the count has to show first
        // that enough ids were really looked up.
        Assert.True(picked.Count > 50, $"There are only {picked.Count}.");
        Assert.Empty(picked.Unknown);
    }

    [Fact]
    public void Every_text_that_an_entry_names_can_be_read()
    {
        // The ids are merged into one array, so a failure shows the text id but not the entry that
        // it came from.
        int[] ids =
        [
            .. SettingsManager.SkillSettings.Items.SelectMany(skill => new[] { skill.nameID, skill.descriptionID }),
            .. SettingsManager.WeaponSettings.Items.Select(weapon => weapon.nameID),
            .. SettingsManager.QuestSettings.Quests.SelectMany(quest => new[] { quest!.NameID, quest.DescriptionID }),
            .. SettingsManager.FurnitureSettings.Items.SelectMany(piece => new[] { piece.nameID, piece.descriptionID }),
            .. SettingsManager.LootItemsSettings.Items.Select(item => item.titleID),
            .. SettingsManager.InteractiveActionSettings.Items.Select(action => action.titleID),
            .. SettingsManager.GameSettings.PlayersGuide.pages.SelectMany(page => new[] { page.TitleID, page.DescriptionID }),
        ];

        Assert.All(ids, id => Assert.NotEmpty(LocalizationManager.GetLocalizedText(id)));
    }

    [Theory]
    [InlineData(-2, 0)]
    [InlineData(2, 2)]
    [InlineData(7, 3)]
    public void The_crowd_around_the_player_follows_the_graphics_quality(int quality, int scheme)
    {
        var crowds = Resources.Load<QualitySchemes>("Settings/QualitySchemes")!;
        Place(new SaveEntities()).SettingsSave.graphicQuality = quality;

        // A saved quality of 2 picks scheme 2, while 7 ends at 3 and -2 at 0, so a value out of
        // range is clamped and not used as an index.
        Assert.Same(crowds.schemes[scheme], Place(new QualitySchemeManager { schemes = crowds }).GetScheme());
    }

    /// <summary>
    /// The number of resets done is the index into the prices: 2 gives 400, 10 stays at that last
    /// price, and -1 costs nothing.
    /// </summary>
    [Theory]
    [InlineData(-1, 0)]
    [InlineData(0, 100)]
    [InlineData(2, 400)]
    [InlineData(10, 400)]
    public void Each_reset_of_the_skills_costs_more_up_to_a_limit(int resetsDone, int price) =>
        Assert.Equal(price, new GameSettings { SkillsResetCostTable = [100, 200, 400] }.GetSkillsResetCost(resetsDone));

    [Fact]
    public void A_vehicle_is_found_by_id_in_the_first_category_that_lists_it()
    {
        // One item stands in both lists. Its Category must come out as TankAI although tanks is
        // assigned first here, so the order of this initialiser does not decide.
        var shared = new VehicleSettingsItem { id = "both" };
        var vehicles = new VehicleSettings { tanks = [shared], tanksAI = [shared, new() { id = "other" }] };

        Assert.Same(shared, vehicles["both"]);
        Assert.Equal(VehicleCategory.TankAI, shared.Category);
        // A lookup with a category stays inside it: "other" is listed under tanksAI only, so
        // asking for it as a Tank gives null.
        Assert.Null(vehicles[VehicleCategory.Tank, "other"]);
    }
}
