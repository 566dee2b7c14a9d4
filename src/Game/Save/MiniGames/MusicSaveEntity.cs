/*
 * Keeps the stars, high score and ownership of one song, and takes over a cloud copy only when at
 * least one side owns the song.
 */
namespace App.Save;

/// <summary>One song of the dancing game, under its own name.</summary>
public sealed class MusicSaveEntity(string parentKey, string id) : ItemSaveEntity<MusicSaveEntity>(parentKey, id)
{
    public string name = "";
    public int stars;
    public int highScore;
    public bool isOwned;

    public override void LoadData()
    {
        base.LoadData();
        // Set after the base call, so that the id replaces whatever name was loaded.
        name = SettingsID;
    }

    protected override void Exchange(ValueExchange values)
    {
        values.Value("isOwned", ref isOwned);
        values.Value("name", ref name);
        values.Value("stars", ref stars);
        values.Value("highScore", ref highScore);
    }

    protected override string Describe() =>
        $"Entity Key: {EntityKey} SettingsID {SettingsID} fileName: {name}, stars: {stars}, "
        + $"isOwned: {isOwned}, highScore: {highScore}";

    protected override void OnSameItemMerge(MusicSaveEntity cloudData)
    {
        // Ownership on either side is enough: a song not owned here but owned in the cloud with 3
        // stars becomes owned with 3 stars.
        if (!isOwned && !cloudData.isOwned)
            return;
        isOwned = true;
        stars = cloudData.stars;
        name = cloudData.name;
        highScore = cloudData.highScore;
    }
}
