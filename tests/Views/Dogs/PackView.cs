using App;
using App.Core;
using App.Dogs;

namespace Views.Dogs;

/// <summary>All three places beside the hero taken, and what he is offered when he comes back without one of his dogs.</summary>
public sealed class PackView : View
{
    public override string Scene => "ProvingGround";

    static List<Dog> Dogs => World.Find<DogManager>()!.Dogs;

    public override IReadOnlyList<Step> Steps =>
    [
        Do(TakeAll), Wait(1), Picture("pack"), Do(() => Dogs[1].Health!.Kill(0, null)), Do(() => Dogs[2].Health!.Kill(0, null)), Wait(1.5f),
        Picture("fallen"), Do(() => ServiceLocator.SendMessage(MessageID.GUI.RespawnDialogClosed, this)), Wait(0.5f), Picture("help"),
    ];

    /// <summary>Before the first frame, in which they come.</summary>
    static void TakeAll()
    {
        var place = 1;
        foreach (var dog in World.Find<SaveEntities>()!.PlayerSave.dogs)
            (dog.isOwned, dog.Slot) = (true, place++);
    }
}
