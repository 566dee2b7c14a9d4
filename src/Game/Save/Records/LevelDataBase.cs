namespace App.Save;

/// <summary>A level reached, the first being 1.</summary>
public abstract class LevelDataBase
{
    public int levelID = 1;

    public int LevelID => levelID;

    public void SetLevelID(int levelID) => this.levelID = levelID;
}
