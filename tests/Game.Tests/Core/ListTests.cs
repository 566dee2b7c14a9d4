/*
 * Checks the list helpers for browsing in a loop, drawing at random and shuffling.
 */
namespace Game.Tests.Core;

public sealed class ListTests
{
    /// <summary>
    /// With B skipped, A has no neighbour left and is returned itself. X is not in the list: going
    /// forward starts at the front and passes the skipped A to reach B, while going back returns X.
    /// </summary>
    [Theory]
    [InlineData("ABCD", 'B', 'C', 'D', 'A')]
    [InlineData("ABCD", 'D', ' ', 'A', 'C')]
    [InlineData("AB", 'A', 'B', 'A', 'A')]
    [InlineData("ABCD", 'X', 'A', 'B', 'X')]
    public void Browsing_goes_round_and_leaves_out_what_is_skipped(
        string list, char current, char skipped, char next, char previous)
    {
        var items = list.ToCharArray();
        Assert.Equal(next, items.MoveNextInLoop(current, item => item == skipped));
        Assert.Equal(previous, items.MovePreviousInLoop(current, item => item == skipped));
    }

    [Fact]
    public void Drawing_without_repeats_never_gives_the_same_item_twice_in_a_row()
    {
        List<int> songs = [1, 2, 3];
        var last = 0;
        for (var i = 0; i < 50; i++)
        {
            var drawn = songs.GetRandomElement(allowRepeat: false);
            // The first draw has no predecessor and is exempt.
            Assert.True(i == 0 || drawn != last);
            last = drawn;
        }
    }

    [Fact]
    public void Shuffling_keeps_every_item()
    {
        var items = Enumerable.Range(0, 20).ToList();
        items.Shuffle();
        // Chance could leave 20 items in order, but only once in 20!, about 2.4 × 10^18 shuffles.
        Assert.NotEqual(Enumerable.Range(0, 20), items);
        Assert.Equal(Enumerable.Range(0, 20), items.Order());
    }
}
