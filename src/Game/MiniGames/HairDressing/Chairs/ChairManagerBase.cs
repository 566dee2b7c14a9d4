/*
 * Finds free chairs by reading each chair's State at every call, so nothing here needs updating
 * when a chair is occupied or released.
 */
namespace App.Minigames.HairDressing;

/// <summary>Knows which of its chairs are free.</summary>
public abstract class ChairManagerBase<T> : SalonPart where T : ChairBase
{
    public List<T> chairs = [];

    /// <summary>
    /// A chair that is switched off doesn't hold up the start.
    /// </summary>
    public override bool IsOnStartInitialized => base.IsOnStartInitialized
        && chairs.TrueForAll(static chair => !chair.IsActiveAndEnabled || chair.IsOnStartInitialized);

    public bool HasFreeChair => chairs.Exists(static chair => chair.State == ChairState.Release);

    public List<T> GetFreeChairs() => chairs.FindAll(static chair => chair.State == ChairState.Release);

    public T? GetRandomFreeChair() => GetFreeChairs().GetRandomElement();

    public void Restart() => chairs.ForEach(static chair => chair.Release());

    protected override void OnStart() => Restart();
}
