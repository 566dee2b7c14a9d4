/*
 * Steps through heroes that already stand in the scene and makes the shown one the player's hero.
 * Browsing leaves the save alone: SaveCurrent writes the shown index and color to it, and Revert
 * goes back to what it holds. OnCreated fetches the save before it calls Revert, which reads it.
 */
namespace App.Player;

/// <summary>Shows one hero after the other, to choose from.</summary>
public sealed class PlayerSwitch : Component
{
    public SceneObject[] players = [];

    PlayerSaveEntity playerSave = null!;

    public int currentIndex { get; private set; }

    int SavedIndex => playerSave.characterIndex >= 0 && playerSave.characterIndex < players.Length ? playerSave.characterIndex : 0;

    public void MoveLeft() => Browse(currentIndex - 1);

    public void MoveRight() => Browse(currentIndex + 1);

    public void SaveCurrent()
    {
        playerSave.characterIndex = currentIndex;
        // Activate has introduced the shown hero to the player model, so this is his color.
        var colors = ServiceLocator.GetPlayerModel().ColorManager;
        if (colors.Exists())
            playerSave.colorIndex = colors.ColorIndex;
        playerSave.Save();
    }

    public void Revert() => Activate(SavedIndex, playerSave.colorIndex);

    protected override void OnCreated()
    {
        playerSave = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;
        Revert();
        ServiceLocator.SubscribeMessage(MessageID.Cloud.DataLoaded, this, HandleCloudData);
    }

    void HandleCloudData(object? sender, object? data)
    {
        if (data is true)
            Revert();
    }

    void Browse(int index)
    {
        // Wraps round at both ends: of 3 players, -1 becomes (-1 + 3) % 3 = 2, and 3 becomes 0.
        index = (index + players.Length) % players.Length;
        // The saved color belongs to the saved hero; the others are shown in color 0.
        Activate(index, index == SavedIndex ? playerSave.colorIndex : 0);
    }

    void Activate(int index, int colorIndex)
    {
        currentIndex = index;
        foreach (var other in players)
            if (other != players[index])
                other.Active = false;
        var hero = players[index];
        // He only shows himself.
        if (hero.TryFind(out PlayerController? controller))
            controller.controlled = false;
        hero.Active = true;
        ChosenHero.Introduce(hero, colorIndex);
        ServiceLocator.SendMessage(MessageID.InputSignal.CharacterChanged, this);
    }
}
