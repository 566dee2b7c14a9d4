/*
 * Checks how saved graphics options and the memory of the machine turn into picture quality:
 * detail, shadows, plants, textures and screen shape. The tests that need saved options place a
 * SaveEntities first and write into its SettingsSave, then place or call what reads them. Objects
 * that react over time get a short Run before the check. QualitySettings and DeviceMemory are
 * static and outlive a test, so the tests that change them put them back in a finally block, even
 * when an assertion fails.
 */
using Content.City.Ground;

namespace Game.Tests.Boot;

public sealed class QualityTests : GameTest
{
    /// <summary>
    /// Levels 0 and 1.5 expect the same detail of 1, so a low level does not go below it. Shadows
    /// need both the wish and the top level: with the wish saved, level 2 still has none and level
    /// 3 has them, while level 3 without the wish has none.
    /// </summary>
    [Theory]
    [InlineData(0, true, 1, false)]
    [InlineData(1.5f, true, 1, false)]
    [InlineData(2, true, 2, false)]
    [InlineData(3, true, 2.5f, true)]
    [InlineData(3, false, 2.5f, false)]
    public void The_players_choice_decides_on_detail_and_shadows(float level, bool wantsShadows, float detail, bool hasShadows)
    {
        // The wish is saved before SetQualityLevel runs, because the expected shadow distance
        // depends on the two together.
        Place(new SaveEntities()).SettingsSave.enableShadows = wantsShadows;
        try
        {
            Place(new QualityManager()).SetQualityLevel(level);
            Assert.Equal((detail, hasShadows), (QualitySettings.DetailBias, QualitySettings.ShadowDistance > 0));
        }
        finally
        {
            // The level is static, so without this the next test would start with whatever level
            // and shadow distance the last row left.
            QualitySettings.Level = QualityLevel.High;
        }
    }

    /// <summary>
    /// The rows pin one step each: 2499 MB gives quality 0, 2999 gives 1, 3999 gives 2 and 4001
    /// gives 3. Only the last of them turns shadows on, while the sight rises from 0.3 to 1 along
    /// with the quality.
    /// </summary>
    [Theory]
    [InlineData(2499, 0, 0.3f, false)]
    [InlineData(2999, 1, 0.5f, false)]
    [InlineData(3999, 2, 0.7f, false)]
    [InlineData(4001, 3, 1, true)]
    public void Before_the_player_sees_the_options_they_suit_his_computer(int megabytes, int quality, float sight, bool shadows)
    {
        var saves = Place(new SaveEntities());
        var settings = saves.SettingsSave;
        // The memory has to be known before FirstOptions is placed, as the options are read right
        // after that without a frame in between.
        settings.memoryRam = megabytes;
        Place(new FirstOptions());
        Assert.Equal((quality, sight, shadows), (settings.graphicQuality, settings.sightSetting, settings.enableShadows));

        // A second Choose must respect what is already set. The rows for 0, 2 and 3 prove it,
        // because there a fresh choice from the same memory would overwrite the 1.
        settings.graphicQuality = 1;
        FirstOptions.Choose(saves);
        Assert.Equal(1, settings.graphicQuality);
    }

    [Theory]
    [InlineData(1, false, false)]
    [InlineData(2, true, false)]
    [InlineData(3, true, true)]
    public void Some_things_are_only_there_at_certain_qualities(int quality, bool fromHigh, bool onlyAtVeryHigh)
    {
        Place(new SaveEntities()).SettingsSave.graphicQuality = quality;
        // The first object names a lowest quality and stays from there upwards. The second lists
        // the qualities it allows, so at quality 2 only the first survives.
        var (one, other) = (Place(new GraphicsQualityDrivenObject { minAllowedQuality = GraphicsQuality.High }),
            Place(new GraphicsQualitiesDrivenObject { AllowedInQualities = [GraphicsQuality.VeryHigh] }));
        Run(0.02f);
        Assert.Equal((fromHigh, onlyAtVeryHigh), (one.Exists(), other.Exists()));
    }

    [Fact]
    public void The_hills_are_bare_in_the_plainest_picture_and_the_finer_it_is_the_more_grows_there()
    {
        var options = Place(new SaveEntities()).SettingsSave;
        var (hasWoods, plants) = (new List<bool>(), new List<int>());
        // The loop counts in the saved option itself, so the woods and meadows built in a round
        // see that round's quality.
        for (options.graphicQuality = 0; options.graphicQuality <= 3; options.graphicQuality++)
        {
            var (woods, meadows) = (World.Place(Woods.Build()), World.Place(Meadows.Build()));
            Run(0.1f);
            hasWoods.Add(woods.Exists());
            plants.Add(meadows.Children.Count);
        }
        Assert.Equal([false, true, true, true], hasWoods);
        Assert.Equal(0, plants[0]);
        // Distinct and Order together demand strictly rising counts: 0, 5, 5, 9 would become 0, 5,
        // 9 and no longer equal the list.
        Assert.Equal(plants.Distinct().Order(), plants);
    }

    /// <summary>
    /// With a sun shadow distance of 0 the round shadow shows at 0.3 m above the ground but not at
    /// 1.5 m. At a distance of 90 it is hidden, unless besideSun is above zero, as in the last row.
    /// </summary>
    [Theory]
    [InlineData(0, 0.3f, 0, true)]
    [InlineData(0, 1.5f, 0, false)]
    [InlineData(90, 0.3f, 0, false)]
    [InlineData(90, 0.3f, 0.6f, true)]
    public void A_round_shadow_lies_under_who_is_near_the_ground_where_the_sun_throws_none_or_near_by(
        float sunShadows, float height, float besideSun, bool isSeen)
    {
        World.Place(new SceneObject { Tag = Tags.MainCamera, Components = { new Camera() } });
        World.Place(new SceneObject { Components = { new Light { isSun = true } } });
        // The box is 2 m high around the origin, so its top lies at 1. The object hangs at 1 +
        // height, and a visible shadow must lie at 1.
        Place(new BoxCollider { size = new(4, 2, 4) });
        var patch = new MeshRenderer { mesh = Shapes.Plane(1, 1) };
        var shadow = new SceneObject { Components = { patch } };
        World.Place(new SceneObject
        {
            Transform = { LocalPosition = new(0, 1 + height, 0) },
            Components = { new FakeShadowController { shadow = shadow.Transform, shadowRenderer = patch, besideSun = besideSun } },
            Children = { shadow },
        });
        try
        {
            QualitySettings.ShadowDistance = sunShadows;
            Run(0.1f);
        }
        finally
        {
            QualitySettings.Level = QualityLevel.High;
        }
        Assert.Equal(isSeen, patch.IsActiveAndEnabled);
        if (isSeen)
            Assert.Equal(1, patch.Transform.Position.Y, tolerance: 0.01f);
    }

    /// <summary>
    /// Shapes are matched by nearness or range, not by exact value: 1.5 counts as Ratio_4_3 and 2
    /// as Ratio_9_5, while 1.25 is too narrow for any of them and gives Undefine.
    /// </summary>
    [Theory]
    [InlineData(1.25f, Ratio.Undefine)]
    [InlineData(1.5f, Ratio.Ratio_4_3)]
    [InlineData(16 / 9f, Ratio.Ratio_16_9)]
    [InlineData(2, Ratio.Ratio_9_5)]
    public void Every_usual_screen_has_a_shape(float aspect, Ratio ratio) =>
        Assert.Equal(ratio, new RatioSettingsProvider().GetRatio(aspect));

    [Theory]
    [InlineData(1999, 1)]
    [InlineData(2001, 0)]
    public void Only_where_memory_is_short_textures_lose_their_sharpest_copy(int megabytes, int skipped)
    {
        var real = DeviceMemory.Size;
        try
        {
            // The size is replaced before GetMemory is placed, since the result is read straight
            // afterwards. 1999 MB skips one texture copy, 2001 MB none.
            DeviceMemory.Size = megabytes;
            Place(new GetMemory());
            Assert.Equal(skipped, QualitySettings.SkippedCopies);
        }
        finally
        {
            (DeviceMemory.Size, QualitySettings.SkippedCopies) = (real, 0);
        }
    }
}
