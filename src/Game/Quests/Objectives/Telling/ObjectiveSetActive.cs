namespace App.Quests;

/// <summary>Brings things into the scene, or takes them out.</summary>
public sealed class ObjectiveSetActive : GameplayObjective
{
    public bool active;
    public SceneObject?[] objectsOnScene = [];

    protected override void OnActivated()
    {
        Switch(active);
        Finish();
    }

    /// <summary>When the quest begins again, it all is as it was before it.</summary>
    protected override void OnReset() => Switch(!active);

    void Switch(bool isOn)
    {
        foreach (var thing in objectsOnScene)
            thing.SetActiveSafe(isOn);
    }
}
