/*
 * Pins down the text form in which PreferenceArrays keeps arrays of texts and numbers under one
 * key. Values are written and compared both with the exact stored text and with what is read back,
 * since a round trip alone would not notice a changed format. Damaged or unpackable input must end
 * in a report or a refusal, not in wrong values.
 */
namespace Game.Tests.Save;

public sealed class PreferenceArrayTests : GameTest
{
    /// <summary>
    /// The texts follow the first bar without anything between them, so their borders come from the
    /// part before it. That is why a text may itself contain a bar, or be empty.
    /// </summary>
    [Theory]
    [InlineData("Aw==|")]
    [InlineData("AwIB|abc", "ab", "c")]
    [InlineData("AwMA|a|b", "a|b", "")]
    [InlineData("AwI=|😀", "😀")]
    public void Texts_are_packed_in_the_form_of_older_saves(string packed, params string[] values)
    {
        PreferenceArrays.SetStringArray("key", values);

        Assert.Equal(packed, Preferences.GetString("key"));
        Assert.Equal(values, PreferenceArrays.GetStringArray("key"));
    }

    [Theory]
    [InlineData("AQ==")]
    [InlineData("AQEAAAD/////", 1, -1)]
    [InlineData("AQMAAAAHAAAA+gAAAA==", 3, 7, 250)]
    public void Numbers_are_packed_in_the_form_of_older_saves(string packed, params int[] values)
    {
        PreferenceArrays.SetIntArray("key", values);

        Assert.Equal(packed, Preferences.GetString("key"));
        Assert.Equal(values, PreferenceArrays.GetIntArray("key"));
    }

    /// <summary>
    /// The first case has the same head as "ab" and "c" above but is one character short, so the
    /// length must be checked against the head.
    /// </summary>
    [Theory]
    [InlineData("AwIB|ab")]
    [InlineData("abc")]
    [InlineData("|abc")]
    [InlineData("no base 64|abc")]
    [InlineData("AQIB|abc")]
    public void A_damaged_text_reads_as_nothing_and_is_reported(string packed)
    {
        Preferences.SetString("key", packed);

        Assert.Empty(PreferenceArrays.GetStringArray("key"));
        Assert.Empty(PreferenceArrays.GetIntArray("key"));
        // Each of the two reads reports on its own and names the key.
        Assert.Equal(2, Log.Errors.Count(error => error.Contains("key")));
    }

    [Fact]
    public void What_is_too_long_to_pack_leaves_the_old_value()
    {
        // 255 characters are the most one text may have. A longer text or a null is refused with
        // false, and the value stored before remains.
        Assert.True(PreferenceArrays.SetStringArray("key", [new string('x', 255)]));
        Assert.False(PreferenceArrays.SetStringArray("key", [new string('x', 256)]));
        Assert.False(PreferenceArrays.SetStringArray("key", [null]));
        Assert.Equal(255, PreferenceArrays.GetStringArray("key").Single().Length);
    }
}
