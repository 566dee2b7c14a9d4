/*
 * Checks the localised texts: reading a numbered table, filling labels and weapon names from it,
 * and taking colour markup out. The first test registers a table of its own before it loads it by
 * name, while the others use the texts a new manager or the placed components find. Components get
 * their text as World.Place puts their object into the world, so their fields are set beforehand.
 */
namespace Game.Tests.Core;

public sealed class TextTests : GameTest
{
    [Fact]
    public void A_table_gives_the_texts_of_its_numbered_lines_and_english_fills_the_gaps()
    {
        // Only the first blank parts number and text, so 12 keeps its second blank and the one at
        // its end. The later line for 12 doesn't replace the first.
        Resources.Register("Texts/test", () => string.Join("\r\n",
            "12  two inner  blanks ", "# remark", "", "13", " 14 x", "-3 minus", "1023 ", "12 again", "0 none", "15 a\\nb"));
        var texts = new LocalizationManager();
        texts.Load("test");

        Assert.Equal(" two inner  blanks ", texts.GetText(12));
        Assert.Equal("minus", texts.GetText(-3));
        Assert.Equal(["", "", ""], [texts.GetText(13), texts.GetText(14), texts.GetText(0)]);
        // The table's line for 1023 has no text, so the English one steps in.
        Assert.Equal("Yes, please", texts.GetText(1023));
        // The table holds a backslash and an n, not a line break; this call makes the two
        // characters into one.
        Assert.Equal("a\n\rb", texts.GetTextWithReplacedNewLine(15));
        // A half of green becomes 80, since 0.5 * 255 is 127.5 and rounds to 128.
        Assert.Equal("<color=#FF8000>minus</color>", texts.GetColoredText(-3, new Color(1, 0.5f, 0)));
        Assert.Single(Log.Errors);
    }

    [Fact]
    public void No_number_stands_for_two_texts()
    {
        _ = new LocalizationManager();
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void A_label_shows_its_text_when_it_is_switched_on()
    {
        var label = new Label();
        var text = new LocalizedText { textID = 8000, displayTextValue = "3", isUpperCase = true };
        World.Place(new SceneObject { Components = { label, text } });

        Assert.Equal("TIP 3: ", label.text);
    }

    [Fact]
    public void A_weapon_takes_the_localised_name_and_keeps_its_own_without_one()
    {
        var (pistol, flamethrower) = (new WeaponLauncher(), new FlamethrowerWeapon());
        World.Place(new SceneObject { Components = { pistol, new LocalizationGunItems { textID = 21001 } } });
        // Without a textID the weapon keeps its own name, and isUpperCase leaves that name as it
        // is.
        World.Place(new SceneObject { Components = { flamethrower, new LocalizationFlameThowerItems { isUpperCase = true } } });

        Assert.Equal(("Pistol", "Flamethrower"), (pistol.gunName, flamethrower.gunName));
    }

    [Theory]
    [InlineData("<color=red>Hi</color> you", "Hi you")]
    [InlineData("<color=red>Hi</color> to <color=#00ff00ff>you</color>!", "Hi to you!")]
    [InlineData("no markup", "no markup")]
    [InlineData("half a <color=red>pair", "half a <color=red>pair")]
    [InlineData("half a <color=tag", "half a <color=tag")]
    public void Markup_can_be_taken_out_of_a_text(string text, string plain)
    {
        var parser = new TextTagParser();
        parser.RegisterTag<ColorTextTag>();
        // Registering the same tag twice must neither throw nor change the result.
        parser.RegisterTag<ColorTextTag>();

        Assert.Equal(plain, parser.ReplaceTags(text));
    }
}
