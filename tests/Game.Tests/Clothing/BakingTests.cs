/*
 * Tests how a wrestler is dressed, from the list of chosen pieces through the painted layers to
 * the finished body and the two editing scenes. The rules of choice run on a small catalogue that
 * the static constructor registers. The tests of beards, ink and height use the real catalogue and
 * build a whole person.
 */
using App.Clothing;

namespace Game.Tests.Clothing;

using static BaseItem.ItemSubTypes;
using static CustomizationItemTypes;

/// <summary>The rules by which somebody is put together.</summary>
public sealed class BakingTests : GameTest
{
    const string Folder = "Test/Wrestler";

    static readonly Texture plain = Filled(4, Color.White), dot = Filled(1, Color.Red);

    /// <summary>
    /// Runs before the first instance exists, so the pieces are registered by the time the
    /// catalogue below is created.
    /// </summary>
    static BakingTests()
    {
        foreach (var item in (CommonBaseItem[])
            [
                Thing("long", Trousers, PantsLong), Thing("short", Shorts, PantsShort), Thing("knee", KShorts),
                Thing("nothing", Glass, isOptional: true),
                Thing("nothingToo", Glass, isOptional: true), Thing("shades", Glass),
            ])
            Resources.Register($"{Folder}/{item.Id}", () => item);
    }

    readonly AssetsManager catalogue = new(Folder);

    /// <summary>
    /// The third case expects PantsShort although "knee" is registered without a sub type. In the
    /// fourth, an unknown id takes off the trousers, but the category stays that of the last known
    /// pair.
    /// </summary>
    [Theory]
    [InlineData("long short", "short", PantsShort)]
    [InlineData("short knee long", "long", PantsLong)]
    [InlineData("short knee", "knee", PantsShort)]
    [InlineData("long unheard-of", "", PantsLong)]
    public void Nobody_wears_two_pairs_of_trousers_and_the_last_one_decides_what_goes_with_it(
        string chosen, string worn, BaseItem.ItemSubTypes category)
    {
        var info = new CustomInfo(catalogue);
        // An id that the catalogue doesn't know has no type of its own and is set as Trousers.
        foreach (var id in chosen.Split(' '))
            info.SetItemId(catalogue.FindItem(id)?.CustomizationItemType ?? Trousers, id);
        Assert.Equal(worn, string.Join(' ', info.ListItems.Select(static entry => entry.Id)));
        Assert.Equal(category, info.PantsType);
    }

    /// <summary>
    /// Two optional pieces are registered for Glass, and only the first of them is offered.
    /// </summary>
    [Fact]
    public void There_is_one_way_to_wear_nothing_of_a_kind() =>
        Assert.Equal(["nothing", "shades"], catalogue.FindItems(Glass).Select(static item => item.Id));

    [Fact]
    public void Layers_are_painted_in_order_and_the_picture_itself_stays()
    {
        // The white mask covers the whole picture with blue, although it is smaller. The first dot
        // keeps its size of one pixel, and the second lies outside the picture, which is four
        // wide.
        RenderChannel.PropertyChannel[] layers =
        [
            new() { texMask = Filled(2, Color.White), maskColor = Color.Blue },
            new() { tex = dot, saveOriginalSize = true, dx = 3, dy = 1 }, new() { tex = dot, saveOriginalSize = true, dx = 9 },
        ];
        var painted = new RenderChannel(plain, layers).Render();
        // Row 1, column 3 is pixel 1 * 4 + 3 = 7. A dot at 9 that ran on into later rows would
        // show up as a second red pixel.
        Assert.Equal(Enumerable.Range(0, 16).Select(static i => i == 7 ? Color.Red.Packed : Color.Blue.Packed), painted.Pixels);
        Assert.All(plain.Pixels, static pixel => Assert.Equal(Color.White.Packed, pixel));
        // Without layers there is nothing to paint, and the very same picture comes back instead
        // of a copy.
        Assert.Same(plain, new RenderChannel(plain, []).Render());
    }

    [Fact]
    public void A_pattern_for_a_named_material_shows_on_everything_made_of_it()
    {
        var cloth = new Material { texture = Filled(1, Color.White) };
        var flag = World.Place(new SceneObject("Flag") { Components = { new MeshRenderer { material = cloth } } });
        // Nothing but the shared material connects this with the flag.
        Place(new RenderTextureCombiner { material = cloth, properties = [new() { tex = dot }] });
        Run(0.1f);
        Assert.Equal(Color.Red.Packed, flag.Find<MeshRenderer>()!.material.texture!.Pixels[0]);
    }

    [Fact]
    public void A_copper_beard_hangs_lower_than_a_dark_one()
    {
        // A lower chin has the smaller Y, so the difference is positive when the copper one hangs
        // lower, here by 5 to 20 cm.
        Assert.InRange(ChinOf("darkBeard") - ChinOf("copperBeard"), 0.05f, 0.2f);

        static float ChinOf(string beard) => ((CommonBaseItem)Built(Beard, beard).Wrestlers.FindItem(beard)!)
            .ItemObject!.FindBelow<SkinnedMeshRenderer>()!.mesh!.Bounds.Min.Y;
    }

    [Fact]
    public void Skin_shines_where_ink_is_and_nowhere_else()
    {
        var skin = Built(TatooTorsoFront, "kiteInk").Hero.FindAllBelow<SkinnedMeshRenderer>()
            .Find(static part => part.Object.Name == "ch_torso")!.material;
        Assert.True(skin.gloss > 0);
        // Counts pixels whose top byte is above 128: there must be some, but no more than a fifth
        // of the torso.
        Assert.InRange(skin.texture!.Pixels.Count(static pixel => pixel >> 24 > 128) / (float)skin.texture.Pixels.Length, 0.001f, 0.2f);
    }

    /// <summary>However often he is built.</summary>
    [Fact]
    public void Somebody_tall_has_longer_legs_and_stands_on_the_ground()
    {
        var hero = Resources.Load<SceneObject>("People/Wrestler")!.Instantiate();
        var wrestlers = new AssetsManager("Wrestler/Items");
        var builder = new CustomDressedWrestlerBuilder(hero.Children.First(static child => child.Name == "Skeleton"), wrestlers);
        var bones = HumanSkeleton.BonesBelow(hero);
        // Measured before anything is built, as the heights to compare with.
        var (hips, foot) = (Height(HumanBone.Hips), Height(HumanBone.LeftFoot));
        var info = new CustomInfo(wrestlers)
        {
            HeadId = "rockyFace", BodyType = CustomizationItem.BodyTypes.Normal, StatureType = CustomizationItem.StatureType.Tall,
        };
        builder.Build(info);
        // Built twice on purpose: if the second time added to the first, the hips would rise by at
        // least 16 cm and miss the range.
        builder.Build(info);
        Assert.InRange(Height(HumanBone.Hips) - hips, 0.08f, 0.1f);
        // The legs grow upwards from the ground, so the foot may move by no more than 2 cm.
        Assert.Equal(foot, Height(HumanBone.LeftFoot), 0.02f);

        float Height(HumanBone bone) => bones[(int)bone].Transform.Position.Y;
    }

    [Fact]
    public void The_workshop_begins_with_trousers_and_bare_skin_and_goes_round_from_the_last_piece_to_the_first()
    {
        SceneLoader.Load("WrestlerWorkshop");
        Run(0.1f);
        var (tools, info) = (World.Find<CustomSimpleUICntrl>()!, World.Find<WrestlerCustomizationController>()!.CurrentInfo);
        Assert.NotNull(info.FindItemByType(Trousers));
        Assert.DoesNotContain(info.ListItems, static entry => entry.CustomItem.CustomizationItemType is Torso or TattoTorsoBack or Haircut);
        // Five steps through four pieces: all four are seen, and the fifth step is back at the
        // first. Bare skin is no stop on the way, or the lookup would find nothing.
        var seen = Enumerable.Range(0, 5).Select(_ =>
        {
            tools.NextItem(Torso);
            return info.FindItemByType(Torso)!.Id;
        }).ToList();
        Assert.Equal((4, seen[0]), (seen.Distinct().Count(), seen[4]));
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void The_wardrobe_has_a_button_for_every_piece_and_sliders_for_his_build()
    {
        SceneLoader.Load("WrestlerWardrobe");
        Run(0.1f);
        var (tools, info) = (World.Find<CustomComplexUICntrl>()!, World.Find<WrestlerCustomizationController>()!.CurrentInfo);
        // Raises the click of the first button on the panel, which must put on something for the
        // torso.
        tools.clothesPanel.FindBelow<Button>()!.Clicked.Raise();
        Assert.NotNull(info.FindItemByType(Torso));
        // The lowest mass gives Slim and the highest stature Tall, and the labels have to follow
        // along with the choice.
        tools.OnSliderMassValueChanged(0);
        tools.OnSliderHeightValueChanged(2);
        Assert.Equal((CustomizationItem.BodyTypes.Slim, CustomizationItem.StatureType.Tall, "LIGHT", "TALL"),
            (info.BodyType, info.StatureType, tools.textMassValue.text, tools.textHeightValue.text));
        Assert.Empty(Log.Errors);
    }

    /// <summary>
    /// Dresses a fresh wrestler in one piece and also returns the catalogue he was built from, so
    /// that a test can look at the piece itself.
    /// </summary>
    static (SceneObject Hero, AssetsManager Wrestlers) Built(CustomizationItemTypes type, string id)
    {
        var hero = Resources.Load<SceneObject>("People/Wrestler")!.Instantiate();
        var wrestlers = new AssetsManager("Wrestler/Items");
        var info = new CustomInfo(wrestlers) { HeadId = "rockyFace", BodyType = CustomizationItem.BodyTypes.Normal };
        info.SetItemId(type, id);
        new CustomDressedWrestlerBuilder(hero.Children.First(static child => child.Name == "Skeleton"), wrestlers).Build(info);
        return (hero, wrestlers);
    }

    static CustomizationItem Thing(
        string id, CustomizationItemTypes type, BaseItem.ItemSubTypes category = BaseItem.ItemSubTypes.None, bool isOptional = false) =>
        new() { Name = id, Id = id, CustomizationItemType = type, ItemSubType = category, IsOptional = isOptional };

    /// <summary>
    /// A square picture in one colour.
    /// </summary>
    static Texture Filled(int size, Color color) => new(size, size, [.. Enumerable.Repeat(color.Packed, size * size)]);
}
