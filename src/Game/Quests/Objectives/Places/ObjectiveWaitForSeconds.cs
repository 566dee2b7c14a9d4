namespace App.Quests;

/// <summary>Nothing to do but to wait.</summary>
public sealed class ObjectiveWaitForSeconds : GameplayObjective
{
    protected override void OnTimeIsUp() => Finish();
}
