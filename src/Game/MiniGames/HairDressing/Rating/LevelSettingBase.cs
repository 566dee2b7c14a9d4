namespace App.Minigames.HairDressing;

/// <summary>Rewards that hold from a level on.</summary>
public class LevelSettingBase<T> where T : PerStarSettingBase
{
    public int levelID = 1;
    public List<T> perStarSettings = [];
}
