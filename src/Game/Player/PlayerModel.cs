namespace App.Player;

/// <summary>Where the rest of the game finds the hero and his components, also after the hero was exchanged.</summary>
public sealed class PlayerModel
{
    readonly PlayerModel? previousModel;

    /// <summary>A root model also keeps the hero that was replaced last.</summary>
    public PlayerModel(SceneObject? hero, bool isRoot)
    {
        previousModel = isRoot ? new PlayerModel(null, isRoot: false) : null;
        if (hero.Exists())
            SetPlayer(hero);
    }

    /// <summary>There is a new hero; the argument holds the one before, if any.</summary>
    public event Action<PlayerModel?>? OnSwitch;

    public SceneObject? HeroObject { get; private set; }

    public Transform? Transform { get; private set; }

    public void SetPlayer(SceneObject hero)
    {
        PlayerModel? previous = null;
        if (previousModel is not null && HeroObject.Exists())
        {
            previousModel.SetPlayer(HeroObject);
            previous = previousModel;
        }
        HeroObject = hero;
        Transform = hero.Transform;
        OnSwitch?.Invoke(previous);
    }
}
