/*
 * Checks the move of saved progress from an older root key to the one of the running edition. The
 * old values are written first, then SaveEntities is placed and TransferSavedData after it, which
 * does its work on being placed. A mark in the preferences records the outcome.
 */
namespace Game.Tests.Boot;

public sealed class MigrationTests : GameTest
{
    const string Solved = "TransferSavedData_Solved_1";

    [Theory]
    [InlineData("")]
    [InlineData("Old")]
    public void Progress_from_an_older_root_comes_along_whole(string oldRoot)
    {
        Preferences.SetInt("Contens", 1);
        // An empty old root gives "SaveRoot>playerSave|Param:score", "Old" gives
        // "SaveRootOld>playerSave|Param:score".
        Preferences.SetInt($"SaveRoot{oldRoot}>playerSave|Param:score", 750);
        Preferences.SetInt($"SaveRoot{oldRoot}>dancingMinigameSave>Sunrise|Param:highScore", 90);

        var saves = Place(new SaveEntities());
        Place(new TransferSavedData { rootKey = oldRoot });

        Assert.Equal(750, saves.PlayerSave.score);
        Assert.Equal(90, Preferences.GetInt("SaveRootVexmoor>dancingMinigameSave>Sunrise|Param:highScore"));
        Assert.Equal(1, Preferences.GetInt(Solved));
    }

    [Theory]
    [InlineData(false, GameTitle.Vexmoor, 99)] // never played: nothing to move, for good
    [InlineData(true, GameTitle.Grombel, 0)] // not this edition's business
    public void Nothing_moves_where_it_should_not(bool hasPlayed, GameTitle movingEdition, int solved)
    {
        if (hasPlayed)
            Preferences.SetInt("Contens", 1);
        Preferences.SetInt("SaveRoot>playerSave|Param:score", 750);

        var saves = Place(new SaveEntities());
        Place(new TransferSavedData { gameTitleSet = movingEdition });

        // The mark is 99 when there was no earlier play, and stays at 0, unset, when the move
        // belongs to another edition. In both cases the 750 points stay behind.
        Assert.Equal((0, solved), (saves.PlayerSave.score, Preferences.GetInt(Solved)));
    }
}
