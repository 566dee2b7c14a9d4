/*
 * Collects the parts below it in its first frame, polls them each frame until all report their
 * start completed, then once initialises those that are IOnStartInitialize and does nothing more.
 */
namespace App.Quests;

/// <summary>Begins the show in the vault when everybody who takes part is there.</summary>
public sealed class LootGameManager : Component
{
    readonly List<IInitializeOnCommand> initializeOnCommands = new(4);
    bool isChildReadyToInitialize, isChildInitialized;

    public bool IsOnStartInitialized { get; private set; }

    protected override void OnFirstFrame()
    {
        initializeOnCommands.AddRange(FindAllBelow<IInitializeOnCommand>());
        IsOnStartInitialized = true;
    }

    protected override void OnFrame()
    {
        if (isChildInitialized)
            return;
        if (!isChildReadyToInitialize)
        {
            // An empty list counts as ready. Initialising waits for the next frame even when all
            // are ready now.
            isChildReadyToInitialize = initializeOnCommands.TrueForAll(static part => part.IsStartCompleted);
            return;
        }
        foreach (var part in initializeOnCommands.OfType<IOnStartInitialize>())
            part.OnStartInitialize();
        isChildInitialized = true;
    }
}
